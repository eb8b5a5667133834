/*
 * Builds one farmyard picture at dusk and returns it as a single string of SVG markup. The larger
 * figures are put together in coordinates of their own, the dog round its eye and the well round
 * its mouth, and the final return sets them into the scene. Depth comes from the order of the
 * joined strings alone: what is added later covers what came before. The dog, the well and the cap
 * share the light `dusk`, while the farmer carries lamp colours of his own.
 */
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import { tresses } from '../hair.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  glow,
  grass,
  group,
  light,
  line,
  linear,
  many,
  mix,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  stars,
  sun,
  vignette,
} from '../kit.ts'
import { bareTree } from '../props.ts'
import { scatter } from '../toon.ts'

/**
 * The far leg, the far ear, the ear tips and the haunch get their colours from these two through
 * `mix`, `dark` and `light`, so a new coat colour carries through to them. The highlights and
 * shadows in `fur` are set separately and have to be matched by hand.
 */
const dusk: Glow = { from: 200, sun: '#ffd08a', shade: '#241a54', lit: 0.85, dim: 0.85 },
  sable = '#c4733a',
  white = '#fff6ec'

/** At dusk a rough collie sits by the old well and barks until the farmer comes running with a lantern and a rope; a boy's cap lies on the edge. */
export default function somebodyFellIntoTheWell(): string {
  // ---- the dog, drawn looking to the right: its eye at 0, 0 ----
  const fur = { stray: 9, sun: '#ffe4b0', deep: '#3a1c4a', sheen: 0.3 }
  // Only `x` places a leg. It runs from y 230 to 412 while its width falls from 62 to 36, and the
  // sole lies at 428. The paw reaches 24 back and 44 forward, so `leg(34, white)` stands on 10 to
  // 78. The far leg is added before the body, which hides its top, and the near one after it.
  const leg = (x: number, tone: string) =>
    round(
      dusk,
      6,
      shape(ribbon(points(`${x - 4},230 ${x},330 ${x - 2},412`), [62, 42, 36], 16, true), tone),
    ) +
    round(
      dusk,
      5,
      shape(
        soft(`${x - 24},428! ${x - 26},404 ${x - 4},394 ${x + 26},402 ${x + 44},416 ${x + 44},428!`),
        tone,
      ),
    ) +
    line(`M${x + 12} 408q8 8 4 18M${x + 28} 410q7 7 3 16`, '#8a6a8a', 3, 'opacity=".7"')
  // The outline serves twice, as the filled head and as the clip for its markings. The blurred
  // white of the muzzle reaches to x 170 while the head ends near 154, so both uses need the same
  // path or the white would spill into the sky.
  const upper = soft(
    '-92,30 -92,-16 -66,-52 -28,-62 6,-50 30,-26 70,-20 116,-14 146,-6 154,8 144,20 112,26 70,26 40,34 0,52 -50,60',
  )
  // The second, lighter shape has to follow the first, because it covers the upright tip. The far
  // ear is added before the head, which hides its root; the near ear comes last of all and lies
  // over the cheek hair.
  const ear = (x: number, y: number, tone: string) =>
    round(
      dusk,
      4,
      shape(
        soft(
          `${x - 22},${y + 26}! ${x - 24},${y - 18} ${x - 6},${y - 52} ${x + 8},${y - 56}! ${x + 26},${y - 20} ${x + 22},${y + 22}!`,
        ),
        tone,
      ),
    ) +
    // The tip folds forward.
    round(
      dusk,
      3,
      shape(
        soft(
          `${x - 10},${y - 46}! ${x + 8},${y - 60} ${x + 34},${y - 44} ${x + 44},${y - 18}! ${x + 26},${y - 26} ${x + 10},${y - 30}!`,
        ),
        light(tone, 0.16),
      ),
    )
  // Painted from back to front: tail, far leg, body, haunch, near leg, collar, far ear, mouth,
  // head, eye, near ear. Each mass of hair follows the smooth shape it grows on, so no bare edge
  // shows. The collar comes after the near leg to cover its top, and the head after the mouth so
  // that the upper jaw closes over it. White hair takes its own `sun` and `deep` instead of `fur`,
  // whose shadows are meant for sable.
  const dog =
    blur(8, oval(-60, 428, 250, 18, '#1a1040', 'opacity=".6"')) +
    tresses(sable, ['-150,390 -240,410 -330,380', '-140,410 -230,440 -350,420'], {
      ...fur,
      count: 40,
      width: 16,
      seed: 3,
    }) +
    leg(66, mix(white, '#6a5a9a', 0.35)) +
    round(
      dusk,
      18,
      shape(soft('-70,0 -120,70 -180,180 -214,300 -210,400 -150,430 -40,428 40,380 60,240 40,100'), sable),
    ) +
    tresses(
      sable,
      [
        '-90,20 -150,130 -206,260',
        '-70,40 -120,160 -190,320',
        '-50,60 -70,190 -120,350',
        '-20,60 -20,200 -50,350',
        '20,90 30,200 10,330',
      ],
      { ...fur, count: 130, width: 17, seed: 5, cut: 0.5 },
    ) +
    round(
      dusk,
      12,
      shape(
        soft('-196,320 -150,272 -90,282 -56,330 -66,390 -30,412 -14,428! -190,428! -214,390'),
        mix(sable, '#8a4a30', 0.25),
      ),
    ) +
    tresses(
      mix(sable, '#8a4a30', 0.2),
      ['-170,290 -200,350 -196,410', '-130,284 -140,350 -130,412', '-90,292 -80,350 -80,410'],
      { ...fur, count: 46, width: 14, seed: 8, cut: 0.3 },
    ) +
    leg(34, white) +
    // The great white collar falls from the nape over shoulders and chest.
    tresses(
      white,
      [
        '-78,-14 -140,40 -160,130',
        '-70,0 -112,90 -122,190',
        '-56,16 -70,120 -72,240',
        '-30,36 -26,150 -22,290',
        '0,50 26,160 24,306',
        '30,44 76,150 64,290',
        '44,40 96,110 92,220',
      ],
      { seed: 2, count: 190, width: 17, stray: 12, sheen: 0.35, sun: '#ffe0a8', deep: '#5a4a8c', cut: 0.35 },
    ) +
    ear(-22, -56, dark(sable, 0.25)) +
    // Lower jaw, tongue, then the long upper head.
    round(dusk, 5, shape(soft('-10,44! 40,48 90,66 122,84 124,94 104,98 60,90 10,76 -20,66!'), white)) +
    shape(soft('10,36! 70,26 132,22! 122,84 90,68 40,54!'), '#5a1838') +
    shape(soft('36,52 70,56 104,74 122,94 112,104 92,92 60,72'), '#ff8a94') +
    shape('M104 76l5-13l6 17ZM92 68l4-6l4 9Z', '#ffffff') +
    shape('M116 25l6 15l6-16ZM98 26l5 6l5-6ZM82 27l5 6l5-6Z', '#ffffff') +
    round(dusk, 10, shape(upper, sable)) +
    clip(
      upper,
      blur(3, shape(soft('28,-40 70,-24 160,-20 170,40 60,40 52,12 44,-8'), white)) +
        blur(5, shape(soft('-100,70 -96,10 -70,-4 -50,20 -20,36 20,34 0,70'), white)) +
        many(16, i =>
          line(
            `M${-78 + i * 6} ${-40 + (i % 4) * 15}q-8 10-18 16`,
            i % 2 ? '#8a4a2c' : '#ffc07a',
            2.4,
            'opacity=".5"',
          ),
        ),
    ) +
    tresses(sable, ['-50,-40 -84,-14 -106,30', '-40,-10 -66,26 -84,66', '-26,18 -44,44 -54,84'], {
      ...fur,
      count: 36,
      width: 10,
      seed: 6,
      cut: 0.3,
    }) +
    shape(soft('134,-12! 148,-14 160,-2 158,12 146,12 138,4'), '#1c1220') +
    oval(146, -7, 5, 2.6, '#ffffff', 'opacity=".8"') +
    line('M146 12Q142 22 128 25', '#3a1c2c', 2.6) +
    shape(soft('-14,2! -4,-12 10,-10 18,0! 8,7 -4,7'), '#2a1420') +
    oval(4, -2, 6, 6.4, '#8a4a20') +
    oval(5, -2, 3.4, 4.2, '#140a10') +
    oval(2.6, -5, 2, 2, '#ffffff') +
    line('M-10-20Q4-28 18-17', dark(sable, 0.35), 3.4, 'opacity=".7"') +
    ear(-56, -44, sable)

  // ---- the well: a ring of field stones, a winch under a little roof ----
  const stones = scatter(4, 44, (r, i) => {
    // Four courses of 11 stones on the front half of a cylinder; `a` runs from 0 at the left edge
    // to 1 at the right. Odd courses shift by half a stone: stone 5 gives 5 / 10.5 and x of about
    // -11, stone 16 gives 5.5 / 10.5 and about 11. Dividing by 10.5 lets the last shifted stone
    // end exactly at 1.
    const row = Math.floor(i / 11),
      a = ((i % 11) + (row % 2) * 0.5) / 10.5,
      x = -Math.cos(a * Math.PI) * 150
    // The sine is 0 at the sides and 1 in front, so a stone grows from 8 to 52 wide and sinks by
    // up to 34, as the curve of the wall asks. Courses lie 33 apart with stones 30 high, which
    // leaves a joint of 3. The random number must stay below 1, or the colour index would be 3 and
    // find nothing.
    return round(
      dusk,
      3,
      rect(
        x - 23 * Math.sin(a * Math.PI) - 4,
        18 + row * 33 + Math.sin(a * Math.PI) * 34,
        8 + 44 * Math.sin(a * Math.PI),
        30,
        ['#8a7a9c', '#a08cac', '#746490'][Math.floor(r() * 3)]!,
        'rx="9"',
      ),
    )
  })
  // The posts, the dark mouth and the rope come before the front wall, and the stones lie on that
  // wall. The 12 rim stones are last because they lap over the top course: in front they reach
  // down to about y 61, where the stones below start at 52. The cap is not part of this group, so
  // moving the well means moving the cap too.
  const well = group(
    'translate(742 330)',
    blur(8, oval(0, 176, 190, 26, '#1a1040', 'opacity=".6"')),
    round(dusk, 4, rect(-136, -190, 18, 200, '#6a4248'), rect(118, -190, 18, 200, '#6a4248')),
    oval(0, 10, 156, 42, '#8a7a9c'),
    oval(0, 14, 128, 31, '#120a2a'),
    line('M0-96V50', '#e8c08a', 5),
    round(dusk, 4, rect(-124, -108, 248, 17, '#9a6a4c', 'rx="8"')),
    many(9, i => line(`M${-26 + i * 6}-109q5 9 2 18`, '#e8c08a', 4.6)),
    line('M136-100H160V-66H178', '#4a3a54', 7),
    round(dusk, 5, shape('M-176-176L-40-262H110L178-176Z', '#8a4a44')),
    many(4, i => line(`M${-160 + i * 32} ${-188 - i * 21}H${168 - i * 16}`, '#54284a', 3, 'opacity=".7"')),
    `<path d="M-158 12A158 44 0 0 0 158 12V150A158 44 0 0 1-158 150Z" fill="#5a4a78"/>`,
    stones,
    many(12, i =>
      round(
        dusk,
        3,
        oval(
          -Math.cos((i / 11) * Math.PI) * 144,
          12 + Math.sin((i / 11) * Math.PI) * 36,
          21,
          13,
          i % 2 ? '#b09abc' : '#9a88a8',
        ),
      ),
    ),
  )
  // The boy's cap, red and blue, its peak over the edge.
  const cap = group(
    'translate(806 352) rotate(-8) scale(1.1)',
    round(dusk, 4, shape(soft('-40,4! -38,-26 -16,-42 12,-42 34,-28 40,4! 0,12'), '#d83a3c')),
    shape(soft('-14,-41 0,-44 12,-42! 20,-18 18,8! -6,9! -8,-16'), '#fff2dc'),
    oval(-1, -43, 5, 3.6, '#fff2dc'),
    round(dusk, 3, shape(soft('-40,2! -20,10 10,10 24,4! 10,24 -30,30 -62,22 -66,14'), '#2c4a9c')),
  )
  // The first entry of `hold` is empty and the second draws the lantern: a wire, a glass pane and
  // a cap and foot across its ends. The coiled rope is passed as `behind`. The light round the
  // lantern is a separate `glow` at 206, 336 in the scene, so a change of place or pose has to be
  // followed there.
  const farmer = figure(
    150,
    426,
    176,
    {
      lean: 10,
      arms: [
        [-60, 30],
        [50, 100],
      ],
      legs: [
        [-30, -86],
        [52, 6],
      ],
    },
    {
      lamp: { from: [0.4, -0.6], rim: '#ffd890', shade: '#1b1444' },
      view: 'side',
      top: '#c8584a',
      legs: '#44588c',
      skin: '#e0a078',
      hair: '#5a3a30',
      bulk: 1.1,
      hat:
        shape(soft('-6,-5! -5.6,-11 -1,-12.4 4.6,-11 5.4,-5!'), '#e0b060') +
        shape(soft('-11,-4.4 0,-6.4 11,-4.6 6,-2.8 -6,-2.6'), '#eec070'),
      chest: line('M-1 2L-1.4 30', '#44588c', 2.6),
      hold: [
        '',
        line('M0 0V3', '#3a2a34', 0.8) +
          rect(-2.6, 3, 5.2, 7.4, '#fff0b0', 'rx="1"') +
          rect(-3.2, 2.4, 6.4, 1.4, '#5a3a34') +
          rect(-3.2, 10, 6.4, 1.6, '#5a3a34'),
      ],
      behind: `<ellipse cx="-2" cy="14" rx="8" ry="10" fill="none" stroke="#e8c890" stroke-width="2.4"/><ellipse cx="-1" cy="15" rx="7" ry="9" fill="none" stroke="#c89a6a" stroke-width="1.6"/>`,
    },
  )
  // The ground starts at y 322 and is added after the barn, the wind pump and the tree, hiding
  // their feet. Ten blades at 0.628 radians make one full turn. The dog's group has a negative x
  // scale, which turns it to face left, towards the farmer, with its eye at 438, 176. The haze
  // near the end shares its centre with the sun, 318, 300, so the two move together.
  return (
    sky([0, '#2a2470'], [0.3, '#7a3f92'], [0.5, '#f0705a'], [0.6, '#ffc46a']) +
    stars(6, 60, 150) +
    cloud(640, 150, 420, '#f08a7a', '#8a4a92', 4, 0.85) +
    cloud(120, 110, 260, '#e87a80', '#74408c', 8, 0.8) +
    sun(318, 300, 34, '#fff0b0', '#ffb04a') +
    ridge(7, 322, 40, '#7a4a8a', '#9a5a82') +
    // Barn, house with a light on, wind pump.
    shape('M20 326V262L52 232L84 262V326Z', '#7a2a4a') +
    shape('M84 326V286H154L142 262H82Z', '#4a2058') +
    rect(42, 290, 20, 36, '#ffcf6a') +
    line('M212 326L224 220M240 326L228 220M216 290H236M218 260H234', '#3c1c50', 3) +
    many(10, i =>
      line(
        `M226 212L${(226 + Math.cos(i * 0.628) * 24).toFixed(1)} ${(212 + Math.sin(i * 0.628) * 24).toFixed(1)}`,
        '#3c1c50',
        5,
      ),
    ) +
    bareTree(590, 330, 130, 13, '#3c1c50', 5) +
    rect(0, 322, 960, 230, linear(0, 322, 0, 540, [0, '#b8744a'], [0.25, '#6a5a4a'], [1, '#2a2450'])) +
    many(9, i => line(`M${i * 70 - 20} 352v-26`, '#3c1c50', 5)) +
    line('M-20 334H560M-20 344H560', '#3c1c50', 3) +
    shape(
      soft('250,330! 210,380 120,430 60,560! 420,560! 330,430 290,380 270,330!'),
      '#d89060',
      'opacity=".6"',
    ) +
    scatter(5, 160, r => {
      // The power crowds the grass towards the horizon, where blades look closer together: a draw
      // of 0.5 becomes about 0.41 and lands at y 417 instead of 437.
      const t = r() ** 1.3,
        [x, y] = [r() * 960, 332 + t * 210]
      // Size follows the same `t` as the position, so near blades are larger: a blade is 8 high
      // and 1.4 wide at the horizon, 26 high and 3.4 wide at the front.
      return line(
        `M${x.toFixed()} ${y.toFixed()}q2 ${(-6 - t * 12).toFixed()} ${(4 + t * 6).toFixed()} ${(-8 - t * 18).toFixed()}`,
        r() < 0.4 ? '#f0a45a' : '#4a4a5c',
        1.4 + t * 2,
        'opacity=".7"',
      )
    }) +
    blur(5, oval(150, 428, 70, 9, '#1a1040', 'opacity=".6"')) +
    farmer +
    glow(206, 336, 90, '#ffd870', 0.9) +
    well +
    cap +
    group('translate(438 176) scale(-.78 .78)', dog) +
    grass(4, 560, 60, '#1c1844', 90) +
    haze(318, 300, 300, 170, '#ffb04a', 0.3) +
    vignette(0.45, '#120a34')
  )
}
