import { hats, type Lamp, pose } from '../actors.ts'
import { attire, hand } from '../bodies.ts'
import { face } from '../faces.ts'
import { figure } from '../figure.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  birds,
  blur,
  clip,
  dice,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ridge,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, disc } from '../room.ts'
import { rough } from '../surface.ts'

const noon: Glow = { from: 290, sun: '#fff2c0', shade: '#2a1430', lit: 0.8, dim: 0.85 },
  lamp: Lamp = { from: [0.35, -0.93], rim: '#fff4c8', shade: '#3a1c38', depth: 0.6, edge: 1 },
  tan = '#c07a50'

/** Glaring noon in a graveyard without end, seen over the shoulder of a gunman in a poncho whose hand hovers at his revolver: two others wait opposite him on a circle of stones, one in black, one in rags. */
export default function threeHands(): string {
  const r = dice(1966),
    cam = camera({ eye: [0, 1.25, 0], tilt: -3 }),
    mid: [number, number] = [1.4, 8.8],
    ground = cam.drape((u, v) => [mid[0] + u, 0, mid[1] + v]),
    [, horizon] = cam.at(0, 0, 400)
  const cross = (x: number, z: number, h: number) => {
    // The land rises behind the circle.
    const up = Math.max(0, z - 14) * 0.1,
      [px, py] = cam.at(x, up, z),
      k = cam.size(x, up, z) * h,
      t = (r() - 0.5) * 14,
      tone = ['#8a5a48', '#a8745a', '#6a4240', '#c89a78'][Math.floor(r() * 4)]!
    if (px < -k || px > 960 + k) return ''
    return group(
      `translate(${px.toFixed(1)} ${py.toFixed(1)}) rotate(${t.toFixed(1)})`,
      shape(
        `M${-k * 0.3} ${-k * 0.02}L${-k * 0.9} ${k * 0.14}L${-k * 0.7} ${k * 0.2}L${k * 0.1} ${k * 0.03}Z`,
        '#9a6458',
      ),
      shape(
        `M${-k * 0.07} ${k * 0.03}V${-k}H${k * 0.07}V${k * 0.03}ZM${-k * 0.34} ${-k * 0.76}H${k * 0.34}V${-k * 0.62}H${-k * 0.34}Z`,
        tone,
      ),
      shape(
        `M${k * 0.03} 0V${-k}H${k * 0.07}V0ZM${-k * 0.34} ${-k * 0.76}H${k * 0.34}V${-k * 0.72}H${-k * 0.34}Z`,
        light(tone, 0.5),
      ),
    )
  }
  // Row after row, the far ones first, none on the circle.
  const graves = many(22, i => {
    const z = 50 / (1 + i * 0.2)
    return many(34, k => {
      const x = (k - 16.5) * (0.045 * z + 0.62) + (i % 2) * 0.5 + (r() - 0.5) * 0.4
      return Math.hypot(x - mid[0], z - mid[1]) < 5.6 || z < 9 ? '' : cross(x, z + r() * 0.5, 0.9 + r() * 0.4)
    })
  })
  const stance = pose(0, [-30, 6], [30, -8], [-9, -4], [9, 5])
  const foe = (x: number, z: number, look: Partial<Parameters<typeof figure>[4]>) => {
    const [px, py, h] = cam.foot(x, z, 1.95)
    return (
      shape(
        soft(
          `${px - 20},${py} ${px - 90},${py + 14} ${px - 130},${py + 26} ${px - 70},${py + 24} ${px + 14},${py + 6}`,
        ),
        '#4a2030',
        'opacity=".5"',
      ) + figure(px, py, h, stance, { lamp, top: '#000000', legs: '#000000', ...look })
    )
  }
  const belt = (c: string) =>
    line('M-7 32Q0 35 7 32', c, 2.2) +
    shape('M6 32L9.600 33L9 41L6.400 41Z', c) +
    line('M8 32l1-3', '#e8d0b0', 1.3)
  const bad = foe(0.62, 6.1, {
    skin: '#d89a70',
    face: face({
      skin: '#d89a70',
      hair: '#3a2a2c',
      style: 'crop',
      beard: 'moustache',
      eyes: 'narrow',
      worry: -0.7,
      turn: -0.3,
      age: 0.6,
    }),
    hat: hats.brim('#231c2c', '#0c0814'),
    top: '#2c2434',
    legs: '#1c1622',
    boots: '#120d18',
    skirt: ['#2c2434', 24, 10],
    chest:
      shape('M-3 0L0 14L3 0Z', '#f4ead8') +
      shape('M-.9 2H.9L1.200 9L0 11L-1.200 9Z', '#7a1c24') +
      belt('#7a4a30'),
  })
  const ugly = foe(2.42, 6.2, {
    skin: '#b8704a',
    face: face({
      skin: '#b8704a',
      hair: '#1c1218',
      style: 'mop',
      beard: 'full',
      eyes: 'wide',
      worry: 0.5,
      turn: -0.5,
    }),
    hat: hats.brim('#8a6a4c', '#4a3028'),
    top: '#a86a44',
    legs: '#6a5a5c',
    boots: '#4a2c24',
    chest: line('M-5 1L-3.400 32M5 1L3.400 32', '#e8d8b8', 1.6) + belt('#3a2420'),
  })

  // ---- the one in the poncho ----
  const poncho = soft(
      '330,196! 396,214 432,260 424,320 400,356! 396,430 384,500! 300,530 200,520 100,540 20,500! 34,400 70,290 120,226 190,196! 260,184',
    ),
    wool = '#6a6c44',
    cream = '#f0e4c4'
  const key = (x: number, y: number, k: number) =>
    line(
      `M${x} ${y + k}V${y}H${x + k}V${y + k * 0.66}H${x + k * 0.4}V${y + k * 0.36}`,
      cream,
      k * 0.17,
      'style="stroke-linecap:butt;stroke-linejoin:miter"',
    )
  const he =
    // Legs, belt, holster with the curved butt of a revolver.
    round(noon, 14, shape(soft('110,480! 250,470 400,470! 420,600! 100,600!'), '#5a4a50')) +
    round(noon, 6, shape(soft('90,466! 260,492 410,462! 414,492! 260,524 86,496!'), '#7a4428')) +
    many(13, i =>
      rect(
        112 + i * 23,
        474 + Math.sin((i / 12) * 3.14) * 18,
        9,
        23,
        i % 2 ? '#e8b84a' : '#c8903a',
        'rx="3"',
      ),
    ) +
    round(noon, 7, shape(soft('404,474! 462,462 474,490! 470,560 466,600! 412,600! 404,540'), '#8a5030')) +
    line('M412 486Q440 478 466 482', '#f0c890', 3, 'stroke-dasharray="6 5"') +
    round(noon, 4, shape('M424 468H462V488H424Z', '#8a94ac')) +
    round(
      noon,
      6,
      shape(soft('430,472! 424,446 434,418 452,398 474,398! 480,412 470,436 462,470!'), '#6a3420'),
    ) +
    line('M444 462Q438 446 448 438Q460 430 456 416Q458 408 466 408', '#f4f8ff', 5) +
    // The free arm.
    attire(
      noon,
      '#4a6a8a',
      soft('330,220! 400,220 420,270 400,330 340,340!'),
      [['372,250 452,290 486,330 498,366', [60, 72, 62, 48]]],
      10,
    ) +
    round(noon, 4, shape(soft('472,352! 524,346 528,370! 476,380!'), '#5a3020')) +
    group(
      'translate(502 372) rotate(98) scale(.96 -.96)',
      hand(lamp, tan, {
        fingers: [
          [-14, 12, 0.95],
          [-4, 14, 0.95],
          [8, 16, 0.95],
          [20, 18, 0.95],
        ],
        thumb: [-50, 16, 1],
      }),
    ) +
    // Wool with a pattern, thrown back over the shoulder.
    round(noon, 20, shape(poncho, wool)) +
    clip(
      poncho,
      line('M20 452Q210 480 420 444M16 396Q210 424 430 388', cream, 9),
      many(11, i => key(24 + i * 36, 412 + Math.sin(((i + 0.5) / 11) * 3.14) * 22, 24)),
      line('M40 300Q210 326 440 292', cream, 5),
      many(12, i =>
        shape(`M${34 + i * 34} ${336 + Math.sin((i / 11) * 3.14) * 20}l12-14l12 14l-12 14Z`, cream),
      ),
      line('M0 514Q210 540 420 500', cream, 4),
      many(30, i => line(`M${20 + i * 13} ${508 + Math.sin(i / 9.5) * 20}v26`, wool, 4)),
      line(
        'M150 230Q110 340 96 530M250 210Q240 360 250 530M340 230Q372 340 350 520',
        '#2a2030',
        9,
        'opacity=".35"',
      ),
    ) +
    // Neck, hair, hat.
    round(noon, 7, shape(soft('196,130! 280,130! 290,206 240,222 188,206!'), tan)) +
    round(
      noon,
      7,
      shape(soft('176,90! 300,90! 302,140 288,176 262,188 238,182 214,188 190,176 176,140'), '#a8743c'),
    ) +
    many(13, i =>
      line(
        `M${184 + i * 9} 110Q${182 + i * 9.4} 150 ${190 + i * 8} 180`,
        i % 2 ? '#e0b070' : '#6a4024',
        2.6,
        'opacity=".6"',
      ),
    ) +
    round(
      noon,
      10,
      shape(soft('160,104! 158,56 176,16 214,6 238,16 264,4 304,18 320,58 318,104!'), '#9a6c44'),
    ) +
    shape(soft('159,78! 238,94 319,78! 320,104! 238,118 158,104!'), '#4a2c28') +
    round(
      noon,
      8,
      shape(
        soft('70,120 110,96 170,94 238,104 306,94 366,94 408,112 370,134 300,142 238,146 176,144 104,140'),
        '#a87a4c',
      ),
    ) +
    // The smoke of a cigar.
    blur(4, line('M330 170Q360 150 352 126T376 76T372 20', '#fffaf0', 7, 'opacity=".6"'))
  return (
    sky([0, '#6ac0d0'], [0.4, '#e8f0d0'], [0.55, '#fff0b8']) +
    glow(700, 30, 330, '#fffde8', 1) +
    oval(700, 34, 30, 30, '#ffffff') +
    birds(4, 600, 110, 200, 5, '#4a3040') +
    ridge(5, horizon - 34, 70, '#c8a890', '#e8c8a0') +
    ridge(11, horizon - 30, 26, '#b88a70', '#e0b888') +
    rough(
      { grain: [90, 16], height: 0.5, from: 290, seed: 3, fine: 2 },
      shape(
        `M-10 ${horizon - 30}Q300 ${horizon - 62} 620 ${horizon - 52}T970 ${horizon - 26}V560H-10Z`,
        linear(0, horizon, 0, 540, [0, '#f0d098'], [1, '#c88a58']),
      ),
    ) +
    graves +
    // The circle of stones.
    rough(
      { grain: [70, 14], height: 0.4, from: 290, seed: 8, fine: 2 },
      shape(ground(disc(0, 0, 5.2)), '#a87858'),
      shape(ground(disc(0, 0, 4.9)), linear(0, horizon, 0, 540, [0, '#fff0c8'], [1, '#e8b880'])),
    ) +
    line(
      ground(
        many(3, i => disc(0, 0, 1.6 * (i + 0.6))) +
          many(
            18,
            i =>
              `M${Math.cos(i * 0.349) * 0.96} ${Math.sin(i * 0.349) * 0.96}L${Math.cos(i * 0.349) * 4.9} ${Math.sin(i * 0.349) * 4.9}`,
          ),
      ),
      '#9a6a4c',
      2.2,
      'opacity=".6"',
    ) +
    haze(620, horizon - 20, 460, 34, '#fff8e0', 0.5) +
    bad +
    ugly +
    group('translate(-10 10)', he) +
    vignette(0.35, '#3a1020')
  )
}
