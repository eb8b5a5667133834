import { actor, type Lamp, type Look, lit, pose } from '../actors.ts'
import { face } from '../faces.ts'
import {
  blur,
  dark,
  dice,
  fog,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, joints, type Sheet, tile } from '../room.ts'

/** A soot-black street of open forges: a man in a flat cap rides a black horse towards us, his brothers in long coats beside him, sparks over wet cobbles. */
export default function riderBetweenTheForges(): string {
  const r = dice(1919),
    cam = camera({ eye: [0, 1.05, 0], tilt: -5, shades: { front: -0.1, left: 0.06, right: 0.06 } }),
    lamp: Lamp = { from: [-0.94, -0.34], rim: '#ff9a4a', shade: '#0a0c18', depth: 0.55, fine: 0.8 },
    brick = '#4a3a40'
  // A works with an open front; fire lights the street before it.
  const works = (s: 1 | -1, z: number, h: number, open: boolean) => {
    const face = (on: Sheet) =>
      line(on(joints(0, 0, 5, h, 0.6, 0.28, 0.5)), '#1c1420', 1.1, 'opacity=".4"') +
      many(
        4,
        i =>
          shape(
            on(`M${0.5 + i * 1.1} 2V1.1Q${0.85 + i * 1.1} .7 ${1.2 + i * 1.1} 1.1V2Z`),
            (i + z) % 3 < 1 ? '#ffc070' : '#2a2634',
          ) + line(on(`M${0.85 + i * 1.1} .9V2M${0.5 + i * 1.1} 1.5h.7`), '#1c1420', 2),
      ) +
      (open
        ? shape(on(`M.5 ${h}V${h - 2.4}Q2.5 ${h - 3.5} 4.5 ${h - 2.4}V${h}Z`), '#ff7a2a') +
          shape(on(`M.9 ${h}V${h - 2.1}Q2.5 ${h - 2.9} 4.1 ${h - 2.1}V${h}Z`), '#ffc04a') +
          shape(on(`M1.6 ${h}V${h - 1.2}H3.4V${h}Z`), '#fff3b0') +
          line(
            on(`M1.6 ${h - 1.2}H3.4M2 ${h - 1.2}V${h}M2.5 ${h - 1.2}V${h}M3 ${h - 1.2}V${h}`),
            '#5a1c14',
            3,
          )
        : shape(on(tile(1.4, h - 2.6, 2, 2.6)), '#1c1822') +
          line(on(`M2.4 ${h - 2.6}V${h}M1.4 ${h - 1.3}H3.4`), '#4a3a44', 2))
    return cam.box([s * 6.1, 0, z], [5, h, 5], brick, s > 0 ? { left: face } : { right: face })
  }
  const chimney = (x: number, z: number, h: number) =>
    cam.box([x, 0, z], [1.2, h, 1.2], '#4a4450', {
      front: on => line(on('M0 .3H1.2M0 .8H1.2'), '#8a7a80', 3),
    }) +
    blur(
      9,
      many(9, i => {
        const [px, py] = cam.at(x + i * i * 0.12, h + 0.5 + i * 0.9, z)
        return oval(
          px,
          py,
          14 + i * 7,
          11 + i * 5,
          i % 2 ? '#3c3844' : '#5a5058',
          `opacity="${(0.85 - i * 0.07).toFixed(2)}"`,
        )
      }),
    )
  // The horse from the front in centimetres; one foreleg is raised.
  const coat = '#191722',
    hoof = (x: number, y: number) =>
      shape(soft(`${x - 8},${y - 8} ${x + 8},${y - 8} ${x + 10},${y} ${x - 10},${y}`), '#4a4048')
  const leg = (d: [number, number][], w: number[], c: string) => shape(ribbon(d, w, 12, true), c)
  const horse =
    leg(
      [
        [-17, -90],
        [-21, -46],
        [-18, -8],
      ],
      [20, 13, 10],
      '#100e18',
    ) +
    leg(
      [
        [17, -90],
        [21, -46],
        [19, -8],
      ],
      [20, 13, 10],
      '#100e18',
    ) +
    hoof(-18, -2) +
    hoof(19, -2) +
    lit(
      { ...lamp, edge: 0.95 },
      1.6,
      shape(soft('0,-172 24,-164 35,-134 29,-100 12,-88 -12,-88 -29,-100 -35,-134 -24,-164'), coat),
      line('M0-100V-124M-20-104Q-12-124-18-142M20-104Q12-124 18-142', '#3a3548', 2.4),
      leg(
        [
          [-17, -104],
          [-18, -54],
          [-16, -4],
        ],
        [25, 15, 11],
        coat,
      ),
      leg(
        [
          [17, -104],
          [24, -66],
          [16, -42],
          [14, -34],
        ],
        [25, 16, 12, 11],
        coat,
      ),
    ) +
    hoof(-16, 3) +
    hoof(14, -26) +
    lit(
      { ...lamp, edge: 0.95 },
      1.5,
      shape(soft('-23,-128 -20,-160 -14,-186 14,-186 20,-160 23,-128 0,-112'), '#1c1926'),
      shape('M-12-204L-17-228L-4-210ZM12-204L17-228L4-210Z', coat),
      shape(
        soft(
          '-14,-200 0,-209 14,-200 17,-184 12,-160 9.5,-140 12,-126 8,-116 0,-113 -8,-116 -12,-126 -9.5,-140 -12,-160 -17,-184',
        ),
        linear(-17, 0, 17, 0, [0, '#7a5a58'], [0.35, '#4a4050'], [1, '#262232']),
      ),
    ) +
    line('M-10-140Q-22-136-30-150M10-140Q22-136 30-150', '#5a3a2c', 3) +
    shape(soft('0,-212 6,-200 4,-182 0,-172 -5,-184 -6,-200'), '#0e0c14') +
    shape(soft('0,-178 4.4,-164 2.4,-136 0,-126 -2.4,-136 -4.4,-164'), '#f4e8e4') +
    oval(-13, -184, 2.6, 3.8, '#0c0a12') +
    oval(-13.6, -185.4, 0.9, 1.1, '#ffe0b0') +
    oval(13, -184, 2.6, 3.8, '#0c0a12') +
    oval(-5.6, -124, 2.2, 3.4, '#0c0a12') +
    oval(5.6, -124, 2.2, 3.4, '#0c0a12') +
    line('M-5-116Q0-114 5-116', '#0c0a12', 1.2) +
    line('M-10-144Q0-140 10-144M-16-192L-10-144M16-192L10-144M-15-194Q0-200 15-194', '#c8824a', 2)
  const cap = (c: string) =>
    shape(soft('-7,-4 -9,-7.4 -6,-10.8 0,-11.4 6.4,-10.8 9,-7 7,-4 0,-4.6'), c) +
    line('M0-11L-5-4.8M0-11L5-4.8M0-11V-5', dark(c, 0.4), 0.5) +
    shape(soft('-7,-4.4 0,-5.4 7,-4.4 7.6,-2 0,-2.8 -7.6,-2'), dark(c, 0.35)) +
    line('M-7-2.2Q0-3.2 7-2.2', '#ffd8a0', 0.35)
  const suit = (cloth: string) =>
    shape('M-3.6 0L0 13L3.6 0Q0 3-3.6 0Z', '#f4ece4') +
    shape('M-.9 2H.9L1.3 9L0 11.6L-1.3 9Z', '#5a1c28') +
    shape('M-3.2 8L0 13L3.2 8L4 31H-4Z', '#3a3440') +
    many(4, i => oval(0, 15 + i * 4, 0.5, 0.5, '#c8a870')) +
    line('M0 20Q3 24 5.4 19', '#ffd25a', 0.5) +
    shape('M-3.8-.4L-7.4 3L-6 8L-7 10L-2.8 31H-7.6V0ZM3.8-.4L7.4 3L6 8L7 10L2.8 31H7.6V0Z', light(cloth, 0.1))
  const brother = (
    x: number,
    y: number,
    h: number,
    cloth: string,
    look: Partial<Look>,
    act: Parameters<typeof actor>[3],
  ) =>
    actor(x, y, h, act, {
      lamp,
      hair: '#2a1c1c',
      mood: 'calm',
      top: cloth,
      legs: '#2a2630',
      shoes: '#15121a',
      bulk: 1.08,
      skirt: [cloth, 30, 12, 2],
      chest: suit(cloth),
      hat: cap('#5a5058'),
      ...look,
    })
  return (
    sky([0, '#3c3a48'], [0.4, '#8a7a78'], [0.62, '#e0b888'], [0.75, '#f4d0a0']) +
    glow(480, 300, 300, '#ffe6b8', 0.85) +
    oval(520, 210, 30, 30, '#fff3d8', 'opacity=".9"') +
    chimney(-3.6, 40, 17) +
    chimney(3.2, 46, 20) +
    chimney(6.8, 36, 15) +
    fog(300, 120, '#f0c898', 0.5) +
    works(1, 30, 6.6, false) +
    works(-1, 30, 7.4, true) +
    works(1, 24, 7.6, true) +
    works(-1, 24, 6.4, false) +
    fog(330, 80, '#f0b880', 0.4, 5) +
    shape(
      cam.floor(0, -3.6, 40)(tile(0, 0, 7.2, 40)),
      linear(0, 350, 0, 540, [0, '#d8a078'], [0.35, '#6a5560'], [1, '#1c1824']),
    ) +
    works(1, 18, 6.2, false) +
    works(-1, 18, 7, true) +
    works(1, 12.4, 7, true) +
    works(-1, 12.4, 6.2, false) +
    works(-1, 7, 6.6, true) +
    works(1, 7, 6.8, false) +
    // Wet cobbles catch every fire.
    line(cam.floor(0, -3.6, 40)(joints(0, 22, 7.2, 13, 0.36, 0.26, 0.5)), '#14101c', 1.5, 'opacity=".55"') +
    many(420, () => {
      const z = 4.6 + r() ** 2 * 18,
        x = Math.round(((r() - 0.5) * 7) / 0.36) * 0.36,
        [px, py] = cam.at(x, 0, z),
        w = 74 / z
      return oval(
        px,
        py,
        w,
        w * 0.24,
        r() < 0.65 ? '#ffb878' : '#c8a8a8',
        `opacity="${(0.15 + r() * 0.5).toFixed(2)}"`,
      )
    }) +
    glow(60, 400, 330, '#ff7a2a', 0.8) +
    glow(880, 330, 170, '#ff8a3a', 0.6) +
    blur(12, shape('M0 430L300 440L420 540H0Z', '#ff8a3a', 'opacity=".35"')) +
    // A smith at his anvil on the left, sparks from it.
    actor(110, 470, 236, pose(12, [50, 80], [104, 172], [-12, -4], [14, 2]), {
      view: 'side',
      lamp: { ...lamp, from: [-0.9, 0.4] },
      top: '#2c2024',
      legs: '#1c161c',
      hair: '#1c1418',
      mood: 'none',
      skin: '#8a4a34',
      hold: ['', line('M0-2V14', '#3a2a24', 1.6) + rect(-4, 12, 8, 5, '#5a5a68')],
    }) +
    shape('M150 402H206L196 418H184V448H198V462H152V448H166V418H158Z', '#1c1822') +
    line('M152 401H205', '#ffb45a', 4) +
    many(70, () => {
      const a = -Math.PI * r(),
        d = 30 + r() * 190
      return line(
        `M${(182 + Math.cos(a) * d).toFixed(0)} ${(396 + Math.sin(a) * d * 0.9 + d * d * 0.0016).toFixed(0)}l${(Math.cos(a) * 9).toFixed(1)} ${(Math.sin(a) * 8 + 3).toFixed(1)}`,
        r() < 0.5 ? '#ffe08a' : '#ff9a3a',
        2,
      )
    }) +
    blur(9, oval(490, 520, 110, 12, '#08060c', 'opacity=".85"')) +
    blur(8, oval(300, 516, 66, 9, '#08060c', 'opacity=".8"')) +
    blur(8, oval(690, 516, 66, 9, '#08060c', 'opacity=".8"')) +
    brother(
      304,
      514,
      322,
      '#3c3a48',
      {
        face: face({ skin: '#e8b898', hair: '#3a2420', turn: 0.3, worry: -0.5, beard: 'moustache' }),
        hat: cap('#6a5a50'),
      },
      pose(1, [-14, -6], [16, 12], [-9, -6, 1, 0.95], [10, 2]),
    ) +
    // Rider: legs on both sides of the saddle, behind the horse's neck.
    group(
      'translate(490 520) scale(1.62)',
      many(
        2,
        i =>
          leg(
            i
              ? [
                  [8, -160],
                  [35, -134],
                  [37, -80],
                ]
              : [
                  [-8, -160],
                  [-35, -134],
                  [-37, -80],
                ],
            [21, 18, 12],
            '#2a2833',
          ) +
          shape(
            soft(i ? '31,-84 43,-84 46,-72 44,-66 32,-66' : '-31,-84 -43,-84 -46,-72 -44,-66 -32,-66'),
            '#0e0c12',
          ),
      ),
    ) +
    actor(
      490,
      262,
      324,
      pose(0, [-20, 24, 1, 0.85], [20, -24, 1, 0.85], [-20, 0, 0.2, 0.1], [20, 0, 0.2, 0.1]),
      {
        on: 'hips',
        lamp,
        skin: '#ecc8ac',
        face: face({
          skin: '#f0ceb4',
          hair: '#1c1418',
          turn: -0.2,
          iris: '#4aa8e8',
          worry: -0.4,
          mouth: 'calm',
        }),
        top: '#34323e',
        legs: '#2a2833',
        bulk: 1.1,
        chest: suit('#34323e'),
        hat: cap('#6a6068'),
      },
    ) +
    group('translate(490 520) scale(1.62)', horse) +
    brother(
      694,
      514,
      330,
      '#4a3c3c',
      {
        face: face({ skin: '#e4b898', hair: '#3a2420', turn: -0.4, worry: -0.6, beard: 'stubble' }),
        skin: '#e0b090',
        hat: cap('#4a4650'),
      },
      pose(-1, [-18, -14], [14, 40, 1, 0.8], [-10, -2], [9, 6, 1, 0.95]),
    ) +
    many(40, () =>
      oval(
        r() * 960,
        r() * 480,
        1 + r() * 1.8,
        1 + r() * 1.8,
        r() < 0.6 ? '#ffb45a' : '#ffe6a0',
        'opacity=".9"',
      ),
    ) +
    fog(530, 50, '#c8a090', 0.22, 8) +
    vignette(0.6, '#0a0810')
  )
}
