import { type Glow, haze, round } from '../form.ts'
import { visage } from '../hair.ts'
import {
  blur,
  clip,
  dark,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  shape,
  soft,
  vignette,
} from '../kit.ts'
import { bareTree, both } from '../props.ts'
import { camera, joints, tile } from '../room.ts'
import { scatter, snow } from '../toon.ts'

const winter: Glow = { from: 225, sun: '#ffffff', shade: '#2c0c3c', lit: 0.6, dim: 0.8 }

/** Two by two, in red cloaks and white bonnets with wings, women walk through the falling snow along a high grey wall; one has turned her head and looks back at us. */
export default function twoByTwo(): string {
  const cam = camera({ eye: [0, 1.62, 0], turn: 2, tilt: 1 }),
    red = '#c8202c',
    linen = '#fffaf4'
  /** Seen from behind, her shoulders at 0, 0, about 520 to the hem; the bonnet hides the head. */
  const cloak = (tone: string, sway: number) => {
    const body = soft(
      `-22,-14! 0,-8 22,-14! 74,14 104,70 ${124 + sway},240 ${150 + sway},420! ${70 + sway},432 ${sway},424 ${-70 + sway},434 ${-150 + sway},420! ${-124 + sway},240 -104,70 -74,14`,
    )
    return (
      round(winter, 20, shape(body, tone)) +
      clip(
        body,
        blur(
          5,
          line(
            `M-40 20Q-66 200 ${-96 + sway} 440M-8 10Q-14 220 ${-26 + sway} 440M34 20Q50 200 ${52 + sway} 440M70 30Q98 200 ${112 + sway} 440`,
            dark(tone, 0.55),
            13,
            'opacity=".55"',
          ),
        ),
        blur(
          4,
          line(
            `M-58 24Q-92 200 ${-124 + sway} 440M-24 14Q-40 220 ${-60 + sway} 440M14 12Q16 220 ${14 + sway} 440M54 22Q76 200 ${84 + sway} 440`,
            mix(tone, '#ff8a7a', 0.6),
            8,
            'opacity=".6"',
          ),
        ),
      ) +
      // Snow on the shoulders.
      shape(soft('-76,16! -50,2 -24,-10 -40,10 -62,24'), '#ffffff', 'opacity=".85"') +
      shape(soft('78,18! 50,2 26,-8 44,10 62,24'), '#e8e4f8', 'opacity=".7"')
    )
  }
  const collar = round(winter, 6, shape(soft('-36,-22 0,-14 36,-22 44,4 0,16 -44,4'), dark(red, 0.08)))
  // Stiff wings stand out on both sides like blinkers; the hair is hidden in a linen bag.
  const bonnet =
    collar +
    round(
      winter,
      4,
      shape(both('0,-150 44,-146 84,-122 112,-76 120,-34! 92,-26 66,-30! 60,-70 40,-100 0,-110'), linen),
    ) +
    line('M-112-40Q-100-96-60-126M112-40Q100-96 60-126', '#b8accc', 2.4) +
    round(winter, 8, shape(both('0,-138 32,-132 54,-102 54,-62 36,-30 14,-20 0,-22'), '#f4eef4')) +
    line(
      'M0-134V-26M-20-130Q-44-84-16-26M20-130Q44-84 16-26M-36-116Q-58-74-28-32M36-116Q58-74 28-32',
      '#a89cc0',
      2.2,
      'opacity=".6"',
    )
  // The one who looks back: her profile before the wing.
  const turned =
    group(
      'translate(-10 -78) scale(-1.1 1.1)',
      visage({ ...winter, from: 250 }, 'woman', {
        skin: '#f4c8ac',
        hair: '#8a5a3c',
        iris: '#3a7ac0',
        lips: '#c8606a',
        mouth: 'calm',
      }),
      round(winter, 8, shape(soft('14,-56! -20,-66 -56,-44 -62,0 -46,34 -20,46 -4,30! -2,-10'), '#f4eef4')),
      line('M-4-56Q-40-30-34 36M-20-60Q-56-20-46 26', '#a89cc0', 2.2, 'opacity=".6"'),
      round(
        winter,
        5,
        shape(
          soft('58,-62! 20,-72 -22,-66! -14,-30 -16,10 -6,50! 14,56 24,46! 10,16 10,-14 24,-34 62,-42!'),
          linen,
        ),
      ),
      line('M58-50Q24-44 8-16T18 44', '#b8accc', 2.2),
    ) + collar
  const woman = (x: number, z: number, sway: number, tone = red, head = bonnet) => {
    const [px, py] = cam.at(x, 1.42, z),
      k = (cam.size(x, 1, z) * 1.4) / 430
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${k.toFixed(3)})`,
      z > 4 ? blur(9, shape('M-140 410L180 410L420 450L120 460Z', '#6a6a9c', 'opacity=".5"')) : '',
      cloak(tone, sway),
      head,
    )
  }
  // ---- wall of concrete slabs, taller than a house, with lamps ----
  const wall = cam.rightWall(2.5, 6.4, 70),
    lampAt = (z: number) => {
      const [x, y] = cam.at(2.5, 5.2, z),
        k = cam.size(2.5, 5, z) / 100
      return (
        line(`M${x} ${y}L${x - 34 * k} ${y - 10 * k}`, '#3a3a54', 6 * k) +
        oval(x - 38 * k, y - 4 * k, 15 * k, 9 * k, '#fff2c0') +
        haze(x - 38 * k, y + 10 * k, 90 * k, 80 * k, '#fff2c0', 0.5)
      )
    }
  const park =
    many(3, i =>
      bareTree(
        70 + i * 92,
        292 - i * 5,
        250 - i * 62,
        24 - i * 6,
        ['#4a4660', '#6e6a86', '#9894b0'][i]!,
        4 + i * 3,
      ),
    ) +
    many(16, i => line(`M${i * 29} ${300 - i * 0.6}v-44`, '#4a4660', 3)) +
    line('M-10 264L460 256M-10 288L460 278', '#4a4660', 2.6)
  return (
    rect(0, 0, 960, 540, linear(0, 0, 0, 300, [0, '#98a0bc'], [1, '#f4f0f4'])) +
    haze(420, 250, 420, 130, '#fffaf0', 0.8) +
    park +
    shape('M0 292Q240 282 480 284H960V540H0Z', linear(0, 284, 0, 540, [0, '#fbfbff'], [1, '#c0c6e2'])) +
    scatter(4, 30, r =>
      haze(r() * 960, 310 + r() * 230, 60 + r() * 90, 5 + r() * 7, r() < 0.5 ? '#ffffff' : '#a8b0d4', 0.7),
    ) +
    shape(
      wall(tile(0, 0, 69, 6.4)),
      linear(500, 0, 960, 0, [0, '#d0d2e0'], [0.4, '#8c8ea8'], [1, '#5c5c7c']),
    ) +
    line(wall(joints(0, 0, 69, 6.4, 3, 1.6, 0.5)), '#4a4a6a', 2, 'opacity=".6"') +
    scatter(8, 26, r =>
      shape(
        wall(tile(40 + r() * 28, r() * 6, 0.04 + r() * 0.1, 0.5 + r() * 1.6)),
        '#3c3c5c',
        'opacity=".25"',
      ),
    ) +
    shape(wall(tile(0, -0.16, 69, 0.3)), '#ffffff') +
    shape(wall(tile(0, 6.1, 69, 0.3)), '#f0f0fa') +
    [24, 15, 9.4, 6].map(lampAt).join('') +
    [17, 13.4, 10.2, 7.4]
      .map(
        (z, i) =>
          woman(-0.86, z, -3 + i * 2, mix(red, '#e8d8e4', 0.5 - i * 0.15)) +
          woman(0.86, z, 4 - i * 2, mix(red, '#e8d8e4', 0.5 - i * 0.15)),
      )
      .join('') +
    snow(9, 150, 0.8) +
    woman(-0.9, 3.9, -6, red, turned) +
    woman(0.9, 3.9, 6) +
    snow(4, 130) +
    vignette(0.32, '#1c1838')
  )
}
