import { actor, type Lamp, pose } from '../actors.ts'
import {
  dark,
  dice,
  fog,
  glow,
  group,
  line,
  linear,
  many,
  oval,
  poly,
  rect,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'

/** On a roof at night a man in a long coat bends far back; bullets draw rings through the air, green signs run down the towers. */
export default function slowBullets(): string {
  const r = dice(77),
    lamp: Lamp = { from: [0.5, -0.86], rim: '#c8ffd0', shade: '#04140f', depth: 0.6 }
  // Signs of no alphabet, brightest at the lower end of each thread.
  const sign = () =>
    [
      'M0 0H5M2 0V7M0 4L5 7',
      'M0 1L5 0M1 3H5L1 7',
      'M0 0V7M3 0Q6 4 3 7',
      'M0 2H5M3 0L1 7',
      'M0 0H5V6M1 3H3',
      'M2 0L0 4H5M3 3V7',
    ][Math.floor(r() * 6)]!
  const thread = (x: number, top: number, count: number, k: number) =>
    many(count, i => {
      const t = i / (count - 1)
      return group(
        `translate(${x} ${top + i * 11 * k}) scale(${k})`,
        line(sign(), t > 0.93 ? '#e8ffe0' : '#4fe07a', 1.3, `opacity="${(0.12 + t * 0.8).toFixed(2)}"`),
      )
    })
  const tower = (x: number, w: number, top: number, c: string, k: number) =>
    rect(x, top, w, 480 - top, linear(0, top, 0, 480, [0, c], [1, '#1f5a4a'])) +
    rect(x, top, w * 0.16, 480 - top, '#6fd8a0', 'opacity=".14"') +
    many(Math.floor((w - 8) / (11 * k)), i => {
      const count = 5 + Math.floor(r() * ((400 - top) / (11 * k) - 6))
      return r() < 0.8
        ? thread(x + 6 + i * 11 * k, top + 8 + r() * (390 - top - count * 11 * k), count, k)
        : ''
    })
  const bullet = (x: number, y: number, k: number) =>
    group(
      `translate(${x} ${y}) rotate(5) scale(${k})`,
      many(
        8,
        i =>
          `<ellipse cx="${26 + i * 21}" cy="0" rx="${3 + i * 1.5}" ry="${8 + i * 3}" fill="#d8ffe8" fill-opacity=".05" stroke="#d8ffe8" stroke-width="${2.2 - i * 0.16}" opacity="${0.95 - i * 0.11}"/>`,
      ),
      shape(
        'M14-5V5H-4Q-16 3-18 0Q-16-3-4-5Z',
        linear(0, -5, 0, 5, [0, '#fff0b8'], [0.5, '#d8923a'], [1, '#6a3a1c']),
      ),
    )
  const coat = '#1d2a30'
  return (
    sky([0, '#04120f'], [0.45, '#0d3a30'], [0.8, '#3a9a72'], [1, '#7fd8a0']) +
    glow(560, 420, 460, '#8fffb8', 0.55) +
    tower(30, 92, 150, '#0f3a34', 0.7) +
    tower(330, 90, 190, '#0f3a34', 0.7) +
    tower(640, 80, 170, '#0f3a34', 0.7) +
    tower(850, 120, 130, '#0f3a34', 0.7) +
    fog(420, 80, '#7fe8a8', 0.28) +
    tower(122, 130, 40, '#08261f', 1) +
    tower(450, 120, 84, '#08261f', 1) +
    tower(742, 118, 20, '#08261f', 1) +
    fog(440, 60, '#9ff0b8', 0.35, 5) +
    // The roof: a parapet, then wet concrete that mirrors the glow.
    shape('M0 424H960V446H0Z', linear(0, 424, 0, 446, [0, '#6fb898'], [1, '#1c4a40'])) +
    shape('M0 446H960V540H0Z', linear(0, 446, 0, 540, [0, '#2f6a58'], [1, '#08201c'])) +
    many(12, i =>
      line(`M${480 + (i - 5.5) * 96} 446L${480 + (i - 5.5) * 190} 540`, '#08201c', 2, 'opacity=".55"'),
    ) +
    line('M0 470H960M0 505H960', '#08201c', 2, 'opacity=".55"') +
    many(18, () => oval(r() * W, 452 + r() * 80, 20 + r() * 60, 1.4 + r() * 2, '#a8ffc8', 'opacity=".22"')) +
    shape(
      poly([
        [60, 446],
        [60, 380],
        [150, 380],
        [150, 446],
      ]),
      linear(60, 0, 150, 0, [0, '#123a34'], [1, '#3a7a68']),
    ) +
    line('M66 392H144M66 404H144M66 416H144', '#0a2420', 4) +
    oval(500, 506, 190, 11, '#020c0a', 'opacity=".6"') +
    actor(
      560,
      508,
      390,
      { ...pose(-74, [-118, -140], [-62, -20], [58, -26], [34, -34], -8), flat: true },
      {
        view: 'side',
        lamp,
        skin: '#d8b49a',
        hair: '#141a20',
        style: 'short',
        top: coat,
        legs: '#151f28',
        shoes: '#0b1218',
        hat: shape(soft('1.6,-1.6 6,-2 6.2,0.4 4,1 2,0.6'), '#06090c') + line('M2-1L-2.4-.6', '#06090c', 0.8),
        behind:
          shape(
            soft('0,-4 20,3 33,7 39,22 37,42 30,49! 22,47 12,50 2,47 -7,50! -8,30 -6,6'),
            dark(coat, 0.1),
          ) +
          shape(soft('12,6 20,8 22,30 16,47 6,49 10,28'), '#34484c', 'opacity=".7"') +
          line('M28 10Q32 28 29 46M0 8Q2 26-3 46', '#4a6a68', 0.7, 'opacity=".8"'),
      },
    ) +
    bullet(418, 148, 1.25) +
    bullet(560, 216, 1.5) +
    bullet(300, 92, 0.9) +
    bullet(690, 300, 1.15) +
    vignette(0.55, '#010a08')
  )
}
