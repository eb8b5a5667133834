import { haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dice,
  frond,
  glow,
  group,
  line,
  linear,
  many,
  mix,
  oval,
  rect,
  ribbon,
  ridge,
  sea,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { both } from '../props.ts'
import { camera, disc, tile } from '../room.ts'

/** On a rocky island a swimming pool has slid aside and a silver rocket with a red nose thunders out of the shaft; in the foreground a puppet in a blue uniform and sash salutes it, its strings run up out of the picture. */
export default function rocketBelowThePool(): string {
  const cam = camera({ eye: [0, 3.4, 0], tilt: 11 }),
    sun = { from: 285, sun: '#fff0c4', shade: '#2c1c50', lit: 0.7, dim: 0.8 },
    fire = { from: 200, sun: '#ffffff', shade: '#1c3060', lit: 0.8, dim: 0.9 }
  // ---- rocket: its nozzle at 0, 0 ----
  const hull = both('0,-430! 5,-420 12,-392 20,-350 27,-290 31,-200 31,-90 27,-20 20,0!'),
    fin = 'M26-120L66-58L70 6L58 12L52-22L26-14Z'
  const rocket =
    many(2, i =>
      group(
        `scale(${i ? 1 : -1} 1)`,
        round(fire, 3, shape(fin, '#2a5ab0')),
        shape('M58-40L68-26L70 6L60 10Z', '#e0342c'),
      ),
    ) +
    round(fire, 9, shape(hull, '#d4dcea')) +
    clip(
      hull,
      rect(-40, -440, 80, 88, '#e0342c'),
      rect(-40, -354, 80, 7, '#ffffff'),
      rect(-40, -250, 80, 34, '#2a5ab0'),
      rect(-40, -212, 80, 5, '#2a5ab0'),
      rect(-40, -60, 80, 22, '#2a5ab0'),
      many(7, i => line(`M-34 ${-330 + i * 46}Q0 ${-322 + i * 46} 34 ${-330 + i * 46}`, '#6a7a9c', 1.4)),
      rect(-22, -430, 9, 430, '#ffffff', 'opacity=".55"'),
      rect(18, -430, 20, 430, '#1c2c5c', 'opacity=".35"'),
    ) +
    oval(0, -300, 9, 13, '#1c3a6a') +
    oval(-2, -304, 4, 5, '#bfe6ff') +
    round(fire, 4, shape(soft('-6,-140! 6,-140! 7,-20 12,14! -12,14! -7,-20'), '#2a5ab0')) +
    shape('M-19 0H19L15 16H-15Z', '#5a6484')
  const flame =
    glow(0, 60, 190, '#ff9a3a', 0.95) +
    shape(
      both('0,138! 20,96 32,50 26,10 0,8!'),
      linear(0, 8, 0, 138, [0, '#ffe070'], [0.5, '#ff8a2a'], [1, '#ff4a2a', 0.2]),
    ) +
    shape(both('0,100! 12,66 17,34 14,10 0,8!'), '#fffbe0')
  /** Clouds of smoke in an oval: a shaded mass, then every puff lit by the fire in the middle. */
  const smoke = (seed: number, x: number, y: number, w: number, h: number, count: number, size: number) => {
    const q = dice(seed),
      puffs = Array.from({ length: count }, (_, i) => {
        const a = (i / count) * 6.28 + q() * 0.5,
          d = 0.55 + q() * 0.45
        return [x + Math.cos(a) * w * d, y + Math.sin(a) * h * d, size * (0.6 + q() * 0.7)] as const
      })
    return (
      round(
        { from: 280, sun: '#fff4d8', shade: '#7a5a8a', lit: 0.7, dim: 0.7 },
        7,
        puffs.map(([px, py, s]) => oval(px, py, s * 1.2, s, '#ecc8b4')).join(''),
      ) +
      puffs
        .map(([px, py, s]) => haze(px + (x - px) * 0.1, py - s * 0.3, s * 0.95, s * 0.7, '#fff0d0', 0.75))
        .join('')
    )
  }
  const palm = (x: number, y: number, h: number, lean: number, c: string) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean * 0.3, y - h * 0.5],
          [x + lean, y - h],
        ],
        [h * 0.06, h * 0.036, h * 0.032],
        12,
      ),
      '#8a5a4a',
    ) +
    many(10, i =>
      frond(x + lean, y - h, h * 0.46, -195 + i * 22 + lean * 0.2, i % 2 ? c : mix(c, '#d8e04a', 0.3)),
    )

  // ---- the slab with the pool in it, moved to the right on its rails, and the shaft below ----
  const pool = cam.box([3.5, 0.02, 11.2], [3.7, 0.4, 4], '#f4e8dc', {
    top: on =>
      shape(on(tile(0.3, 0.3, 3.1, 3.4)), linear(620, 0, 960, 0, [0, '#4af0e0'], [1, '#1aa0d8'])) +
      many(12, i =>
        line(
          on(`M${0.5 + (i % 3) * 0.9} ${0.6 + i * 0.24}q.18 .1 .36 0t.36 0`),
          '#e8fffa',
          2.4,
          'opacity=".8"',
        ),
      ) +
      line(on(tile(0.3, 0.3, 3.1, 3.4)), '#ffffff', 3) +
      // The ladder.
      line(on('M.3 1.2H.7M.3 1.5H.7'), '#c8d4e4', 4),
  })
  const mouth = cam.flat([-2.4, 0.02, 9.2], [1.4, 0.02, 9.2], [1.4, 0.02, 13.2], [-2.4, 0.02, 13.2])
  const shaft =
    clip(
      mouth,
      shape(mouth, '#3a1430'),
      shape(
        cam.flat([-2.4, 0, 13.2], [1.4, 0, 13.2], [1.4, -5, 13.2], [-2.4, -5, 13.2]),
        linear(0, 312, 0, 400, [0, '#8a4a54'], [1, '#ff9a3a']),
      ),
      shape(cam.flat([-2.4, 0, 9.2], [-2.4, 0, 13.2], [-2.4, -5, 13.2], [-2.4, -5, 9.2]), '#c8603a'),
      many(5, i => line(cam.flat([-2.4, -0.5 * i, 13.2], [1.4, -0.5 * i, 13.2]), '#4a1c3c', 2.4)),
      haze(430, 400, 150, 60, '#ffd070', 0.95),
    ) + line(mouth, '#fff6e8', 4)

  // ---- the puppet, seen from behind, its head around 0, 0 ----
  const wood = '#f0bc94',
    cloth = '#3f6ac0'
  const part = (size: number, ...body: string[]) => round(sun, size, ...body)
  const joint = (x: number, y: number, s = 9) => part(3, oval(x, y, s, s, '#d89a70'))
  const trunk = soft('-60,70! -86,84 -100,130 -92,250 -96,360! 96,360! 92,250 100,130 86,84 60,70! 0,82')
  const puppet =
    part(9, shape(trunk, cloth)) +
    line('M0 84V360M-62 120Q-50 220-58 350M62 120Q50 220 58 350', '#24407e', 3, 'opacity=".6"') +
    // Sash from the right shoulder to the left hip.
    clip(
      trunk,
      part(4, shape('M40 60L88 84L-60 330L-110 290Z', '#ffd23a')),
      line('M44 68L-104 298', '#c88a1c', 2.4),
    ) +
    part(5, rect(-104, 276, 208, 26, '#ffd23a', 'rx="5"')) +
    part(5, shape('M-24 40H24L30 84H-30Z', wood)) +
    part(4, shape(soft('-40,72! -30,58 0,66 30,58 40,72! 26,90 0,94 -26,90'), '#2c4e9c')) +
    // Large carved head, painted hair, a little cap.
    joint(-62, -16, 13) +
    joint(62, -16, 13) +
    part(
      13,
      shape(soft('0,-96 44,-84 64,-46 62,-6 48,34 22,54 -22,54 -48,34 -62,-6 -64,-46 -44,-84'), '#4a2c28'),
    ) +
    line(
      'M-40-30Q-44 10-26 42M-14-30Q-16 14-8 50M14-30Q16 14 8 50M40-30Q44 10 26 42',
      '#8a5a44',
      3,
      'opacity=".6"',
    ) +
    part(6, shape(soft('-64,-40! -60,-74 -40,-92 10,-118 56,-96 68,-64 66,-36! 0,-52'), cloth)) +
    line('M-63-46Q0-62 65-42', '#ffd23a', 6) +
    // Left arm hangs, right arm salutes: wooden hands on pegs.
    part(
      6,
      shape(
        ribbon(
          [
            [-70, 106],
            [-116, 180],
            [-124, 236],
          ],
          [46, 40, 34],
          14,
          true,
        ),
        cloth,
      ),
    ) +
    joint(-125, 246) +
    part(4, shape(soft('-138,254! -112,254! -106,290 -116,318 -134,314 -142,286'), wood)) +
    part(
      6,
      shape(
        ribbon(
          [
            [66, 108],
            [136, 150],
            [174, 126],
          ],
          [46, 40, 36],
          14,
          true,
        ),
        cloth,
      ),
    ) +
    part(
      6,
      shape(
        ribbon(
          [
            [168, 134],
            [150, 62],
            [126, 6],
          ],
          [38, 34, 29],
          14,
          true,
        ),
        cloth,
      ),
    ) +
    joint(122, -2) +
    part(4, shape(soft('132,-6! 110,0! 88,-22 68,-40 74,-50 98,-42 122,-28'), wood)) +
    line('M100-32L78-46M106-24L82-36', '#a8684a', 1.8)
  const strings = (list: [number, number, number][]) =>
    many(list.length, i => {
      const [x, y, top] = list[i]!
      return line(`M${x} ${y}L${top} -20`, '#fff6dc', 1.8, 'opacity=".9"') + oval(x, y, 3, 3, '#fff6dc')
    })
  const [px, py, k] = [200, 270, 0.86]
  return (
    sky([0, '#3a9ab0'], [0.3, '#a8d8c0'], [0.5, '#ffe8b0'], [0.62, '#ffc890']) +
    cloud(760, 150, 300, '#fff6e0', '#e8b8a8', 3, 0.9) +
    cloud(120, 120, 220, '#fff6e0', '#e8b8a8', 8, 0.8) +
    sea(206, '#5ac0b8', '#2a8a9c', '#fff4d0', 420, 4, 130) +
    // Cliff and the flat white house on it.
    shape(
      soft('600,300! 640,214 700,190 740,130 800,116 860,70 980,60! 980,320!'),
      linear(0, 60, 0, 300, [0, '#c88a6a'], [1, '#7a4a5a']),
    ) +
    many(13, i =>
      line(
        `M${640 + i * 26} ${300 - i * 3}L${670 + i * 24} ${210 - i * 11}`,
        i % 2 ? '#e8b08a' : '#5a3450',
        4,
        'opacity=".5"',
      ),
    ) +
    ridge(3, 330, 10, '#58a85a', '#3a8a4a') +
    rect(716, 150, 200, 44, '#9ad0e0') +
    many(7, i => rect(716 + i * 32, 150, 4, 44, '#ffffff')) +
    rect(700, 138, 236, 14, '#fffaf0') +
    rect(700, 192, 236, 12, '#fffaf0') +
    rect(760, 118, 130, 22, '#f0e0d0') +
    rect(770, 204, 12, 40, '#e8d8cc') +
    rect(880, 204, 12, 40, '#e8d8cc') +
    shape(cam.floor(0, -30, 18)(tile(0, 0, 60, 18)), linear(0, 290, 0, 540, [0, '#f4d8b4'], [1, '#c88a84'])) +
    many(12, i => line(cam.flat([-12 + i * 2, 0, 3], [-12 + i * 2, 0, 18]), '#c89a8a', 1.6, 'opacity=".6"')) +
    many(7, i => line(cam.flat([-20, 0, 4 + i * 2], [20, 0, 4 + i * 2]), '#c89a8a', 1.6, 'opacity=".6"')) +
    palm(90, 312, 190, -40, '#3a9a5a') +
    palm(680, 306, 130, 26, '#3a9a5a') +
    shaft +
    line(cam.flat([1.4, 0.02, 9], [8, 0.02, 9]), '#8a6a7a', 5) +
    smoke(5, 440, 338, 176, 14, 22, 19) +
    pool +
    group('translate(438 318) scale(.72) rotate(2)', flame, rocket) +
    smoke(9, 350, 408, 44, 12, 9, 24) +
    smoke(4, 540, 414, 40, 12, 9, 22) +
    haze(438, 360, 120, 40, '#ffd070', 0.7) +
    // Left behind in a hurry: a ball that rolls away, a towel, a glass.
    shape('M640 474L792 462L842 506L672 522Z', '#fff4e4') +
    many(4, i => shape(`M${664 + i * 38} ${472 - i * 3}l17-1.4l${33 + i * 5} 46l-18 1.6Z`, '#e85a4a')) +
    blur(5, oval(584, 498, 36, 7, '#5a2440', 'opacity=".7"')) +
    round(
      sun,
      7,
      clip(
        disc(582, 468, 31),
        rect(540, 430, 90, 80, '#fff6e0'),
        many(3, i =>
          shape(
            soft('0,-6! 60,-22 60,16!'),
            ['#e0342c', '#2a7ac0', '#ffc43a'][i]!,
            `transform="translate(574 458) rotate(${i * 120 + 10})"`,
          ),
        ),
      ),
    ) +
    blur(10, oval(px, 556, 160, 16, '#3a1c40', 'opacity=".6"')) +
    strings([
      [px - 62 * k, py - 16 * k, 176],
      [px + 62 * k, py - 16 * k, 268],
      [px - 124 * k, py + 262 * k, 92],
      [px + 100 * k, py - 30 * k, 352],
      [px - 80 * k, py + 84 * k, 150],
      [px + 80 * k, py + 84 * k, 300],
    ]) +
    group(`translate(${px} ${py}) scale(${k})`, puppet) +
    vignette(0.35, '#2c0c3c')
  )
}
