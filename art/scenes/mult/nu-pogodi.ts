import { type Lamp, lit } from '../actors.ts'
import { hairs, limb, shag } from '../folk.ts'
import {
  cloud,
  dark,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  radial,
  shape,
  sky,
  soft,
  sun,
  vignette,
} from '../kit.ts'
import { camera, joints, type Sheet, tile } from '../room.ts'
import { crown, eye, scatter } from '../toon.ts'

const noon: Lamp = { from: [0.75, -0.66], rim: '#fff6c0', shade: '#3a2a6a', edge: 1, depth: 0.45 }

/** High on a Soviet apartment house a shaggy wolf in bell-bottoms climbs the washing line; over the edge of the balcony leans a small hare who has just laid the scissors to it. */
export default function scissorsAtTheLine(): string {
  const cam = camera({
      eye: [-2.9, 13.2, 0],
      turn: -6,
      tilt: 4,
      shades: { left: -0.3, right: 0.12, front: -0.12, top: 0.3 },
    }),
    panel = '#f0d8a8'
  const windows =
    (wide: number, high: number, from = 0) =>
    (on: Sheet) =>
      line(on(joints(0, 0, wide, high, 3, 2.8)), '#b8906a', 2, 'opacity=".6"') +
      many(Math.floor(wide / 3) * Math.floor(high / 2.8), i => {
        const x = (i % Math.floor(wide / 3)) * 3,
          y = Math.floor(i / Math.floor(wide / 3)) * 2.8
        return (
          shape(on(tile(x + 0.7, y + 0.7, 1.6, 1.4)), (i + from) % 5 ? '#7aa4d8' : '#ffe9a0') +
          line(on(`M${x + 1.5} ${y + 0.7}V${y + 2.1}`), '#fffaf0', 1.4)
        )
      })
  // ---- the town: blocks in rows, poplars, a crane ----
  const town =
    many(7, i =>
      cam.box(
        [-52 + i * 19, 0, 74 + (i % 3) * 10],
        [13, 14 + (i % 2) * 4, 8],
        i % 2 ? '#c8cce8' : '#e0d4dc',
        { front: windows(13, 14, i) },
      ),
    ) +
    cam.box([14, 0, 46], [16, 12, 8], '#f4dcc0', { front: windows(16, 12) }) +
    cam.box([34, 0, 38], [14, 15, 8], '#e8d0cc', { front: windows(14, 15, 2) }) +
    shape(cam.floor(0, -60, 42)(tile(0, 0, 160, 42)), linear(0, 420, 0, H, [0, '#c8e888'], [1, '#6ab060'])) +
    shape(cam.floor(0, 0, 36)(tile(0, 8, 90, 5)), '#a8a0b4') +
    line(cam.floor(0, 0, 36)('M0 10.5H90'), '#ffffff', 2) +
    many(4, i =>
      cam.box(
        [3 + i * 4.4, 0, 25.6 + (i % 2)],
        [3.4, 1.4, 1.6],
        ['#e8504a', '#fff4d8', '#4aa0d8', '#f0b03a'][i]!,
      ),
    ) +
    many(8, i => {
      const [x, y] = cam.at(1 + i * 1.9, 0, 33 - (i % 2) * 5),
        s = cam.size(0, 0, 33 - (i % 2) * 5)
      return crown(i + 3, x, y - 2.4 * s, 2.6 * s, 5.4 * s, i % 2 ? '#58b058' : '#6ac060')
    })

  // ---- our house runs away to the left; one balcony sticks out close to us ----
  const face = cam.leftWall(-5, 21, 2),
    house =
      shape(face('M0 0H34V24H0Z'), linear(0, 0, 420, 0, [0, '#d8a888'], [1, '#ffe8bc'])) +
      windows(34, 24)(face) +
      many(3, i =>
        cam.box([-4.4, 6.6 + i * 2.8, 17], [1.2, 1.05, 3.4], ['#e88a6a', '#6ab8b0', '#7a9ae0'][i]!),
      ) +
      many(3, i =>
        cam.box([-4.4, 6.6 + i * 2.8, 11], [1.2, 1.05, 3.4], ['#f0b85a', '#d87a9a', '#6ab070'][i]!),
      ),
    [bx, by, bz] = [-4.05, 12.5, 7.6],
    balcony =
      cam.box([bx, by - 0.12, bz], [1.9, 0.12, 3], '#b8a0a8') +
      cam.box([bx, by, bz], [1.9, 0.86, 3], '#3fb0b8', {
        front: on => many(4, i => shape(on(tile(0.14 + i * 0.44, 0.14, 0.34, 0.58)), '#8ae0dc')),
        right: on => many(6, i => shape(on(tile(0.16 + i * 0.47, 0.14, 0.34, 0.58)), '#b8f4ec')),
      }) +
      cam.box([bx, by + 0.86, bz], [2, 0.07, 3.1], '#fff6e0'),
    [rx, ry] = cam.at(bx + 1.02, by + 0.92, bz - 0.7)

  // ---- the wolf; 0, 0 lies on the line at his upper hand ----
  const fur = '#8a7a8c',
    cloth = '#3a54a8',
    paw = (x: number, y: number) =>
      lit(
        noon,
        2.4,
        shape(
          shag(
            `${x - 24},${y - 14} ${x - 10},${y - 24} ${x + 16},${y - 22} ${x + 26},${y - 4} ${x + 18},${y + 18} ${x - 18},${y + 18}`,
            4,
            30,
          ),
          fur,
        ),
        ...[-13, 0, 13].map(d =>
          limb(`${x - 16},${y + d} ${x + 10},${y + d - 1}`, [13, 12], light(fur, 0.14)),
        ),
      ),
    wolf =
      lit(
        noon,
        3,
        // Tail, legs with hems like bells, the line between his boots.
        shape(shag('70,190 120,200 160,240 150,290 124,296 118,250 80,226', 9, 44), '#6a5a74'),
        shape(
          soft('58,160 20,196 6,236 -10,262! -48,250! -40,300 16,312! 40,270 74,226 92,190'),
          dark(cloth, 0.2),
        ),
        shape(soft('-52,252 -66,262 -92,262 -88,282 -50,296 -38,290'), '#4a2a3a'),
        shape(soft('60,160 56,206 44,250 46,286! 2,296! 12,350 84,344! 92,290 108,230 104,176'), cloth),
        shape(soft('8,346 -2,366 -24,376 -14,388 44,384 52,348'), '#4a2a3a'),
        limb('74,50 58,16 10,4', [38, 32, 26], '#ff7aa4'),
        shape(soft('34,64 30,110 46,176 76,190 110,176 118,120 108,64 70,44'), '#ff7aa4'),
      ) +
      line('M50 168Q76 184 108 168', '#5a2a3a', 11) +
      oval(62, 178, 8, 7, '#ffd86a') +
      scatter(8, 12, r => oval(44 + r() * 62, 70 + r() * 84, 5, 5, '#ffd0dc')) +
      group(
        'translate(62 36) rotate(-16)',
        lit(
          noon,
          3,
          shape(soft('-40,-50 -66,-102 -56,-116 -30,-96 -10,-66'), fur) +
            shape(soft('36,-50 66,-98 58,-112 30,-96 10,-66'), fur),
          shape(shag('-64,-6 -58,-46 -30,-68 30,-68 58,-46 64,-6 46,26 0,38 -46,26', 9, 64), fur),
          shape(shag('-34,-58 -46,-96 -14,-82 -2,-106 14,-82 44,-98 34,-58', 6, 36), '#56485e'),
          // The muzzle points up to the balcony.
          shape(soft('-70,-38 -84,-18 -66,10 -20,30 22,22 30,-4 10,-24 -30,-34'), '#dccccc'),
        ),
        hairs(5, 24, [0, -50, 56, 60], fur, 11),
        eye(-16, -38, 16, -0.6, -0.8, '#6a4a1a', 0.36),
        eye(18, -36, 15, -0.6, -0.8, '#6a4a1a', 0.36),
        line('M-36-58L-10-66M8-66L34-56', '#3a2438', 6),
        oval(-78, -32, 16, 13, '#3a2438'),
        oval(-82, -37, 5, 3.6, '#fff', 'opacity=".8"'),
        shape(soft('-64,4! -30,6 14,-6! 6,22 -24,32 -52,22'), '#6a2038'),
        shape('M-60 5l8 10l8-9l9 11l9-12l9 10l8-13l9 8l4-9Q-24 8-60 5Z', '#ffffff'),
      ) +
      lit(noon, 2.6, limb('62,70 18,110 4,94', [38, 32, 24], '#ff8ab0')) +
      paw(2, 84) +
      paw(2, 2)

  // ---- the hare over the edge ----
  const grey = '#b4b8cc',
    hare =
      lit(
        noon,
        2.6,
        group('rotate(-20)', shape(soft('-20,-40 -30,-96 -26,-150 -12,-160 0,-136 4,-80 2,-40'), grey)),
        group('rotate(14)', shape(soft('20,-40 26,-100 44,-136 30,-152 8,-136 -4,-80 -2,-40'), grey)),
        shape(soft('-60,60! -54,10 -30,-4 30,-4 54,10 62,60!'), '#4ab06a'),
        shape(
          soft('-46,-20 -40,-50 -16,-64 18,-64 42,-50 48,-20 30,4 -28,4'),
          radial(-8, -40, 70, [0, light(grey, 0.5)], [1, grey]),
        ),
      ) +
      group('rotate(-20)', shape(soft('-14,-60 -20,-100 -18,-136 -8,-124 -4,-70'), '#ffc0c8')) +
      eye(6, -36, 11, 0.8, 0.7, '#2a3a8a', 0.5) +
      eye(32, -34, 9.4, 0.8, 0.7, '#2a3a8a', 0.5) +
      oval(22, -18, 6, 4.6, '#ff8aa0') +
      line('M8-8Q24 2 38-10', '#6a4a5a', 3) +
      shape('M20-5h9v9h-9Z', '#ffffff') +
      oval(-8, -14, 8, 5, '#ff9aa8', 'opacity=".5"') +
      oval(42, -14, 5, 4, '#ff9aa8', 'opacity=".5"')
  const scissors = group(
    `translate(${rx - 6} ${ry + 30}) rotate(4) scale(.92)`,
    [-1, 1]
      .map(
        s =>
          `<ellipse cx="-40" cy="${s * 17}" rx="22" ry="13" transform="rotate(${s * -20} -40 ${s * 17})" fill="none" stroke="#e8303f" stroke-width="8"/>`,
      )
      .join(''),
    lit(
      noon,
      2,
      shape('M-20 10L74-24L86-20L-14 16Z', linear(0, 0, 80, 0, [0, '#b8c4dc'], [1, '#ffffff'])),
      shape('M-20-10L76 22L88 17L-14-16Z', linear(0, 0, 80, 0, [0, '#a8b4cc'], [1, '#eef4ff'])),
    ),
    oval(0, 0, 5, 5, '#5a6080'),
  )
  const rope = (d: string) =>
      `${line(d, '#fffaf0', 7)}<path d="${d}" fill="none" stroke="#c09a78" stroke-width="7" stroke-dasharray="2.6 7"/>`,
    foot: [number, number] = [rx + 16, H + 20],
    on = (t: number) => `${rx + 16 * t} ${ry + (foot[1] - ry) * t}`
  return (
    sky([0, '#3f98f0'], [0.5, '#a8dcff'], [0.8, '#fff4d8']) +
    sun(880, 70, 34, '#fffff0', '#fff0b0') +
    cloud(700, 190, 330, '#ffffff', '#a8ccf0', 6) +
    cloud(900, 260, 220, '#ffffff', '#b0d0f0', 3) +
    town +
    house +
    // Washing in the sun, on a line to the next window.
    line('M-10 148Q130 196 262 184', '#fffaf0', 3) +
    lit(
      noon,
      2.4,
      shape(
        soft('22,162! 48,172 76,178! 98,196 86,214! 74,206 76,262! 24,254! 26,200 12,204! 4,180'),
        '#e8404a',
      ),
      shape('M112 184L176 190L180 284L150 282L146 220L140 280L108 276Z', '#4a6ac8'),
      shape(soft('196,189! 236,188! 238,248 228,252! 222,262 204,258 196,246'), '#ffffff'),
    ) +
    line('M40 176Q50 190 62 180M196 206H238M196 216H238', '#ffd86a', 4) +
    [30, 70, 118, 170, 202, 230]
      .map(x => line(`M${x} ${168 + Math.sin(x / 90) * 12}v14`, '#d8945a', 5))
      .join('') +
    group(`translate(${rx - 96} ${ry - 14}) scale(1.06)`, hare) +
    balcony +
    rope(`M${rx} ${ry}L${foot}`) +
    lit(
      noon,
      2,
      limb(`${rx - 116},${ry + 10} ${rx - 88},${ry + 40} ${rx - 56},${ry + 34}`, [27, 23, 19], '#4ab06a'),
      oval(rx - 46, ry + 32, 13, 13, grey),
    ) +
    scissors +
    group(`translate(${on(0.27)}) scale(.67)`, wolf) +
    // Threads already snap.
    line(`M${rx + 6} ${ry + 8}q12-8 18-20M${rx + 8} ${ry + 26}q16 2 26-6`, '#fffaf0', 3) +
    many(3, i => line(`M${rx + 60 + i * 13} ${ry - 22 + i * 16}l${16 - i * 2}-${9 - i * 5}`, panel, 4)) +
    vignette(0.32, '#1f1a5a')
  )
}
