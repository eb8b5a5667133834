import { attire } from '../bodies.ts'
import { limb, profile } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  clip,
  cloud,
  glow,
  group,
  H,
  line,
  linear,
  many,
  oval,
  type Pt,
  points,
  poly,
  radial,
  rect,
  ribbon,
  shape,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { sample, scatter, spark } from '../toon.ts'

const day: Glow = { from: 232, sun: '#fff8d0', shade: '#2a2a7a', lit: 0.7, dim: 0.6 },
  blue = '#1f9de8'

/** A boy's room on a summer morning. So near that only a grin and whiskers show of his face, a round blue creature with a bell on his red collar pulls a whole pink door out of the pocket on his belly; a boy with round glasses cannot believe it. */
export default function aDoorInThePocket(): string {
  // ---- the room: window, shelf, sliding door, mats ----
  const room =
    rect(0, 0, W, H, linear(0, 0, W, 0, [0, '#ffeebc'], [0.6, '#f4cf94'], [1, '#d8a078'])) +
    rect(36, 40, 232, 236, '#a8683f') +
    clip(
      'M48 52H256V264H48Z',
      rect(48, 52, 208, 212, linear(0, 52, 0, 264, [0, '#4ab8ec'], [1, '#c8f0f4'])),
      cloud(190, 190, 190, '#ffffff', '#b8e0f0', 4),
      shape('M40 264L92 206L150 250L196 214L270 264Z', '#3a8aa8'),
      rect(48, 236, 208, 30, '#58a858'),
    ) +
    line('M152 52V264M48 150H256', '#a8683f', 8) +
    line('M48 52H256', '#ffe8b8', 3) +
    // Sliding paper doors on the right.
    rect(690, 20, 300, 420, '#b87a4c') +
    many(3, i => rect(704 + i * 92, 34, 80, 392, linear(0, 34, 0, 426, [0, '#fffaea'], [1, '#f4d8b0']))) +
    many(4, i => line(`M704 ${112 + i * 80}H980`, '#b87a4c', 5)) +
    shape('M-10 420H970V560H-10Z', linear(0, 420, 0, H, [0, '#c8cc78'], [1, '#7a9a54'])) +
    line('M-10 420H970', '#8a5a3a', 7) +
    many(30, i => line(`M${-330 + i * 56} 560L${150 + i * 22} 424`, '#5a7a44', 1.6, 'opacity=".4"')) +
    shape('M180 424L60 560H90L194 424ZM744 424L884 560H914L758 424Z', '#2f6a5a') +
    // Light falls in through the window.
    shape('M48 264L256 264L620 560H240Z', '#fffbe0', 'opacity=".28"')

  // ---- the door grows on its way out of the pocket ----
  const way = sample(points('516,396 556,330 640,270 730,206 828,136'), 21),
    at = (u: number, v: number): Pt => {
      const i = Math.min(19, Math.floor(v * 20)),
        t = v * 20 - i,
        [a, b] = [way[i]!, way[i + 1]!],
        l = Math.hypot(b[0] - a[0], b[1] - a[1]),
        w = (u - 0.5) * (46 + 134 * Math.min(1, v * 1.7) ** 0.8)
      return [
        a[0] + (b[0] - a[0]) * t - ((b[1] - a[1]) / l) * w,
        a[1] + (b[1] - a[1]) * t + ((b[0] - a[0]) / l) * w,
      ]
    },
    panel = (l: number, r: number, from: number, to: number) =>
      poly([
        ...Array.from({ length: 11 }, (_, i) => at(l, from + ((to - from) * i) / 10)),
        ...Array.from({ length: 11 }, (_, i) => at(r, to - ((to - from) * i) / 10)),
      ]),
    [kx, ky] = at(0.86, 0.6) as [number, number]
  const door =
    round({ ...day, shade: '#8a1a6a' }, 8, shape(panel(0, 1, 0, 1), '#ff62a4')) +
    shape(panel(0.08, 0.92, 0.03, 0.955), '#d83a84') +
    round({ ...day, shade: '#8a1a6a' }, 5, shape(panel(0.12, 0.89, 0.05, 0.94), '#ff7ab4')) +
    [
      [0.22, 0.46, 0.56, 0.87],
      [0.54, 0.78, 0.66, 0.87],
      [0.22, 0.46, 0.16, 0.48],
      [0.54, 0.78, 0.16, 0.48],
    ]
      .map(
        ([l, r, a, b]) =>
          shape(panel(l!, r!, a!, b!), '#e84a90') + line(panel(l!, r!, a!, b!), '#ffb0d4', 2.4),
      )
      .join('') +
    oval(kx, ky, 13, 13, radial(kx - 4, ky - 5, 16, [0, '#ffffff'], [0.4, '#ffd83a'], [1, '#c8782a']))

  // ---- the creature: chin, whiskers, bell, pocket ----
  const ink = '#1a2a5a',
    mouth = soft('330,-40! 380,-6 480,8 580,-6 630,-40! 610,50 548,98 480,108 412,98 350,50')
  const creature =
    haze(480, 545, 260, 26, '#3a4a3a', 0.6) +
    attire(
      day,
      blue,
      soft(
        '330,90! 306,200 290,290 292,370 306,460 330,580! 630,580! 654,460 668,370 670,290 654,200 630,90!',
      ),
      [
        ['350,196 268,286 204,226', [50, 78, 62]],
        ['612,196 722,316 776,250', [50, 80, 60]],
      ],
      20,
    ) +
    round({ ...day, lit: 0.3, dim: 0.4 }, 16, oval(480, 350, 140, 148, '#fffdf4')) +
    round(
      day,
      6,
      shape(ribbon(points('318,92 384,150 480,170 576,150 642,92'), [26, 30, 32, 30, 26], 30), '#e8343c'),
    ) +
    round(day, 26, oval(480, -70, 268, 218, blue)) +
    round({ ...day, lit: 0.3, dim: 0.45 }, 18, oval(480, -46, 216, 178, '#fffdf4')) +
    shape(mouth, '#b8243a') +
    clip(mouth, oval(480, 108, 84, 50, '#ff7a6a'), line('M480 66V120', '#d84a4a', 4)) +
    line(mouth, ink, 4) +
    line('M322 32L226 14M326 58L224 66M338 84L246 112M638 32L734 14M634 58L736 66M622 84L714 112', ink, 4) +
    round(day, 7, oval(480, 194, 33, 33, '#ffcf2e')) +
    line('M449 186Q480 196 511 186M450 194Q480 204 510 194', '#9a5a1a', 2.6) +
    oval(480, 208, 6, 6, '#7a3a1a') +
    line('M480 213V226', '#7a3a1a', 4) +
    oval(468, 176, 9, 5, '#ffffff', 'opacity=".9"')
  const pocket = 'M366 352H594A114 112 0 0 1 366 352Z'
  const belly =
    shape(pocket, radial(520, 360, 130, [0, '#fff2a8'], [0.35, '#8ad0f0'], [1, '#3a4a9a'])) +
    line('M366 352H594', ink, 4) +
    glow(524, 370, 110, '#fff6b0', 0.9)
  const lip =
    clip(
      'M366 352Q480 404 594 352V480H366Z',
      round({ ...day, lit: 0.3, dim: 0.5 }, 9, shape(pocket, '#fffdf4')),
    ) + line('M366 352Q480 404 594 352A114 112 0 0 1 366 352', ink, 4)
  const ball = (x: number, y: number) =>
    round({ ...day, lit: 0.3, dim: 0.6 }, 10, oval(x, y, 41, 40, '#fffdf4'))
  // A little propeller on a cap that sticks anywhere.
  const copter = group(
    'translate(190 124) rotate(-8) scale(1.3)',
    oval(0, -27, 62, 7, '#fff6b0', 'opacity=".55"'),
    round(
      day,
      3,
      shape(soft('0,-31! 30,-36 58,-30 30,-25'), '#ffd42e'),
      shape(soft('0,-25! -30,-20 -58,-26 -30,-31'), '#ffc21e'),
    ),
    line('M0 8V-28', '#b87a1a', 5),
    round(day, 5, shape(soft('-22,30! -20,10 0,2 20,10 22,30! 0,35'), '#ffd42e')),
    oval(0, -28, 5, 5, '#ffe88a'),
  )

  // ---- the boy: his glasses slip ----
  const hair = '#2a2440'
  const boy =
    round(day, 14, shape(soft('-30,560! -10,500 50,474 130,470 200,500 226,580! -30,580!'), '#ffb02e')) +
    round(day, 6, limb('100,440 106,486', [50, 56], '#f0b488')) +
    round(day, 7, shape(soft('58,470! 110,492 158,466! 150,500 108,514 66,498'), '#fffdf4')) +
    group(
      'translate(112 402) rotate(-16) scale(1.5)',
      profile({ skin: '#f8c49c', mouth: 'laugh', brow: hair, iris: '#2a1a30' }),
      round(
        day,
        5,
        shape(soft('36,-24! 30,-46 8,-62 -26,-58 -50,-34 -54,0 -44,30! -24,30! -22,2 -8,-2 4,-24'), hair),
      ),
      oval(-13, 9, 8, 11, '#f0b088'),
      `<circle cx="28" cy="2" r="17" fill="#e8fbff" fill-opacity=".35" stroke="${ink}" stroke-width="4"/>`,
      line('M43-6Q48-10 50-4', ink, 4),
      line('M11 0L-12 4', ink, 4),
      line('M20-6L26-12', '#ffffff', 3),
    )
  return (
    room +
    creature +
    belly +
    glow(700, 230, 240, '#fff6c0', 0.5) +
    door +
    lip +
    ball(790, 250) +
    ball(190, 206) +
    copter +
    boy +
    scatter(5, 26, r => {
      const t = r()
      return spark(540 + t * 330, 350 - t * 280 + (r() - 0.5) * 200, 4 + r() * 10, '#ffffff')
    }) +
    rect(0, 0, W, H, radial(420, 260, 700, [0.6, '#5a2a6a', 0], [1, '#5a2a6a', 0.26])) +
    vignette(0.12, '#3a1a4a')
  )
}
