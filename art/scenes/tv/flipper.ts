import { figure } from '../figure.ts'
import { round } from '../form.ts'
import {
  blur,
  cloud,
  dice,
  glow,
  group,
  line,
  many,
  mix,
  oval,
  rect,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera } from '../room.ts'
import { crown, splash } from '../toon.ts'

/** Off a jetty in the Keys a dolphin stands on its tail in a burst of spray and opens its beak for the fish that a barefoot boy holds up to it; his little brother sits on the edge and cheers. */
export default function dolphinAtTheJetty(): string {
  const r = dice(1964),
    cam = camera({ eye: [0, 2.1, 0], tilt: 1 }),
    sun = { from: 305, sun: '#ffffff', shade: '#123a7a', lit: 0.75, dim: 0.85 },
    lamp = { from: [0.55, -0.83] as [number, number], rim: '#fff6d0', shade: '#1c2a6a', depth: 0.5 }

  // ---- the dolphin, its tail at 0, 0, looking to the left ----
  const body = soft(
      '-14,20! -18,-30 -38,-110 -56,-190 -64,-250 -66,-290 -62,-324! -84,-330 -108,-332 -130,-336 -134,-348 -118,-358 -94,-362 -80,-370! -72,-386 -38,-398 0,-388 32,-352 52,-290 58,-210 50,-130 32,-50 20,20!',
    ),
    belly = soft(
      '-20,20! -26,-30 -44,-110 -64,-200 -76,-290 -66,-322! -46,-306 -30,-240 -24,-160 -14,-70 -2,20!',
    ),
    slate = '#5a8ab8',
    dolphin =
      round(sun, 4, shape(soft('40,-262! 72,-250 116,-206 128,-176! 92,-184 50,-180!'), slate)) +
      round(
        sun,
        4,
        shape(soft('20,-262! 66,-236 92,-190 96,-160! 66,-168 24,-206!'), mix(slate, '#1c2a6a', 0.35)),
      ) +
      // Lower jaw and tongue, then all the rest with the upper beak.
      round(
        sun,
        3,
        shape(soft('-56,-322! -90,-316 -112,-306 -120,-296 -110,-288 -86,-286 -56,-278!'), '#e4f0f8'),
      ) +
      shape(soft('-62,-328! -96,-326 -112,-304! -90,-306 -60,-308!'), '#d86a7a') +
      round(sun, 8, shape(body, slate)) +
      blur(3, shape(belly, '#eef8ff', 'opacity=".95"')) +
      line('M-92-329Q-62-322-46-340', '#24406e', 4) +
      line('M-84-366Q-72-362-66-352', '#24406e', 3, 'opacity=".45"') +
      oval(-34, -350, 8, 9, '#10203c') +
      oval(-37, -353, 2.8, 3.2, '#ffffff') +
      line('M-46-362Q-34-368-23-357', '#3a5a86', 2.4) +
      // The near flipper waves.
      round(
        sun,
        4,
        shape(
          soft('-26,-262 -66,-240 -110,-194 -128,-152! -88,-160 -44,-190 -8,-226'),
          mix(slate, '#1c2a6a', 0.14),
        ),
      ) +
      // Wet skin.
      line('M18-366Q44-320 46-250', '#ffffff', 6, 'opacity=".7"') +
      line('M50-170Q44-110 32-64', '#ffffff', 4, 'opacity=".5"') +
      many(16, () => {
        const y = -60 - r() * 290
        return line(`M${-20 + r() * 56} ${y}v${8 + r() * 18}`, '#ffffff', 1.6, 'opacity=".5"')
      })

  const fish = group(
    'rotate(-78)',
    round(
      sun,
      0.5,
      shape(soft('0,0 4,-2.6 10,-2.8 15,0! 10,2.8 4,2.6'), '#cfe0ec'),
      shape('M1 0L-4-3.4L-2.6 0L-4 3.4Z', '#8aa8c8'),
    ),
    oval(12, -0.6, 0.6, 0.6, '#1c2a4a'),
  )
  const deck = (z: number) =>
    shape(
      cam.flat([-5, 0.6, z], [5, 0.6, z], [5, 0.6, z + 0.3], [-5, 0.6, z + 0.3]),
      mix('#f0c488', '#c88a5a', r()),
    ) + line(cam.flat([-5, 0.6, z + 0.31], [5, 0.6, z + 0.31]), '#6a3a34', 2)
  const post = (x: number) => {
    const [px, py] = cam.at(x, 0.5, 7)
    return (
      round(sun, 4, rect(px - 15, py - 74, 30, 130, '#b87a50'), oval(px, py - 74, 15, 6, '#f0c890')) +
      many(3, i =>
        line(
          `M${px - 16} ${py - 44 + i * 7}Q${px} ${py - 36 + i * 7} ${px + 16} ${py - 44 + i * 7}`,
          '#fff0d0',
          5,
        ),
      )
    )
  }
  return (
    sky([0, '#1c78d8'], [0.35, '#6ac0f4'], [0.52, '#d8f4fa']) +
    glow(760, 50, 420, '#fffbe0', 0.8) +
    cloud(170, 236, 420, '#ffffff', '#a8ccf0', 5) +
    cloud(820, 246, 360, '#ffffff', '#a8ccf0', 12) +
    cloud(520, 120, 200, '#ffffff', '#bcd8f4', 3, 0.8) +
    // Mangroves with the ranger's house on stilts.
    many(11, i => crown(i, 640 + i * 34, 268 - (i % 3) * 5, 70, 44, '#3a9a6a')) +
    many(5, i => crown(30 + i, 20 + i * 36, 272, 62, 30, '#4aa87a')) +
    shape('M716 262V226H806V262Z', '#fff4dc') +
    shape('M704 230L730 202H792L818 230Z', '#e86a4a') +
    rect(732, 236, 16, 15, '#3a6a9a') +
    rect(772, 236, 14, 26, '#3a6a9a') +
    line('M722 262V284M760 262V284M800 262V284', '#8a5a4a', 4) +
    sea(280, '#1c9ac8', '#0a5aa8', '#eafcff', 620, 8, 300) +
    shape('M0 280H960V286H0Z', '#bff0f4', 'opacity=".5"') +
    // A white motor boat at its buoy.
    group(
      'translate(180 306) scale(.8)',
      blur(4, oval(0, 16, 84, 6, '#0a3a7a', 'opacity=".6"')),
      round(sun, 2, shape('M-80-12H84L66 14H-62Z', '#ffffff')),
      shape('M-78-8H80L77-3H-75Z', '#e84a3a'),
      shape('M-20-12L-8-34H26L34-12Z', '#9ad0e8'),
      line('M-12-36H44V-12', '#ffffff', 3),
    ) +
    // He rises out of the water with the sun on his back.
    blur(8, oval(512, 424, 150, 20, '#06386e', 'opacity=".6"')) +
    splash(7, 512, 424, 330, 150) +
    group('translate(520 428) scale(.99) rotate(2)', dolphin) +
    splash(21, 514, 436, 300, 84) +
    many(4, i =>
      oval(
        514,
        440,
        170 + i * 46,
        15 + i * 6,
        'none',
        `stroke="#eafcff" stroke-width="2.4" opacity="${0.7 - i * 0.15}"`,
      ),
    ) +
    // The jetty, with its edge towards the sea.
    post(-2.75) +
    post(2.9) +
    many(8, i => deck(6.4 - i * 0.31)) +
    line(cam.flat([-5, 0.6, 6.72], [5, 0.6, 6.72]), '#fff0c8', 3) +
    blur(6, oval(262, 510, 70, 7, '#4a2040', 'opacity=".6"')) +
    figure(
      276,
      512,
      330,
      {
        lean: 4,
        nod: -16,
        flat: true,
        arms: [
          [18, 30],
          [146, 162],
        ],
        legs: [
          [-8, -4],
          [10, 4],
        ],
      },
      {
        view: 'side',
        lamp,
        top: '#f4503a',
        sleeves: 'short',
        legs: '#fff4e0',
        bare: true,
        skin: '#e0a070',
        hair: '#5a3020',
        mood: 'smile',
        shoes: '#e0a070',
        head: 1.1,
        hold: [undefined, fish],
      },
    ) +
    blur(6, oval(742, 472, 56, 6, '#4a2040', 'opacity=".6"')) +
    figure(
      742,
      466,
      290,
      {
        lean: -3,
        nod: -8,
        arms: [
          [-140, -166],
          [138, 172],
        ],
        legs: [
          [0, 0],
          [0, 0],
        ],
      },
      {
        view: 'back',
        on: 'hips',
        bust: true,
        lamp,
        top: '#ffd23a',
        sleeves: 'short',
        legs: '#2a6ac8',
        skin: '#f0b888',
        hair: '#f4d070',
        head: 1.2,
        skirt: ['#2a6ac8', 3, 8],
      },
    ) +
    vignette(0.3, '#062a5a')
  )
}
