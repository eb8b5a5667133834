import { actor, type Lamp, type Look, lit, pose, suitFront } from '../actors.ts'
import {
  blur,
  cloud,
  dark,
  dice,
  fog,
  foliage,
  glow,
  group,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  vignette,
} from '../kit.ts'
import { camera, type Sheet, tile } from '../room.ts'

/** A golden morning before a huge manor with pointed towers: the household stands in rank and file, a yellow Labrador trots up the gravel, an old motor car arrives. */
export default function householdOnTheGravel(): string {
  const r = dice(1912),
    cam = camera({ eye: [0, 1.15, 0], tilt: -8, shades: { front: 0.06, left: 0.3, right: -0.28 } }),
    lamp: Lamp = { from: [-0.86, -0.5], rim: '#fff3c0', shade: '#2c2048', depth: 0.45 },
    honey = '#d8a86a'
  // Tall windows with stone crosses, in storeys of 4.6 m.
  const windows = (on: Sheet, wide: number, high: number, step = 3.1) =>
    many(Math.floor(high / 4.6), j =>
      many(Math.floor((wide - 0.6) / step), i => {
        const x = (wide - Math.floor((wide - 0.6) / step) * step) / 2 + i * step + step * 0.2,
          y = 1.1 + j * 4.6,
          w = step * 0.6
        return (
          shape(on(tile(x - 0.14, y - 0.14, w + 0.28, 3.2)), '#fff0c8') +
          shape(on(tile(x, y, w, 2.9)), (i * 5 + j * 3) % 7 ? '#5a7aa8' : '#ffe6a0') +
          line(on(`M${x + w / 2} ${y}v2.9M${x} ${y + 1}h${w}`), '#fff0c8', 1.6)
        )
      }),
    ) + line(on(many(Math.floor(high / 4.6), j => `M0 ${0.5 + j * 4.6}H${wide}`)), '#fff3d0', 2)
  const spire = (x: number, y: number, z: number, w: number, h: number) =>
    shape(
      cam.flat([x - w / 2, y, z], [x + w / 2, y, z], [x, y + h, z + w / 2]),
      linear(
        cam.at(x - w / 2, y, z)[0],
        0,
        cam.at(x + w / 2, y, z)[0],
        0,
        [0, '#fff0c0'],
        [0.5, honey],
        [1, '#8a5c54'],
      ),
    )
  // We look up at everything: what lies higher is drawn first.
  const tower = (x: number, z: number, w: number, h: number) =>
    [-1, 1]
      .map(
        s =>
          spire(x + s * (w / 2 - 0.4), h + 2.3, z - w / 2, 0.9, 3.4) +
          cam.box([x + s * (w / 2 - 0.4), h + 0.7, z - w / 2 + 0.4], [0.8, 1.6, 0.8], honey),
      )
      .join('') +
    cam.box([x, h, z], [w + 0.7, 0.7, w + 0.7], light(honey, 0.25)) +
    cam.box([x, 0, z], [w, h, w], honey, { front: on => windows(on, w, h, w > 7 ? 2.9 : w * 0.8) })
  const Z = 66,
    manor =
      many(
        4,
        i =>
          many(3, k => cam.box([-17.5 + i * 11.4 + k * 0.5, 19, Z + 6], [0.4, 0.8, 0.4], '#c8744a')) +
          cam.box([-17 + i * 11.4, 15, Z + 6], [1.8, 4, 1.8], dark(honey, 0.15)),
      ) +
      many(24, i => cam.box([-22 + i * 1.92, 15.4, Z - 1], [0.9, 0.9, 0.5], light(honey, 0.18))) +
      cam.box([0, 14.6, Z + 5], [46.6, 0.8, 12.4], light(honey, 0.3)) +
      cam.box([0, 0, Z + 5], [46, 14.6, 12], honey, { front: on => windows(on, 46, 14.6) }) +
      tower(-23, Z - 1, 6, 18.6) +
      tower(23, Z - 1, 6, 18.6) +
      tower(0, Z + 3, 11, 24) +
      // The porch.
      cam.box([0, 6, Z - 5], [7.6, 0.6, 5.4], light(honey, 0.3)) +
      cam.box([0, 0, Z - 5], [7, 6, 5], light(honey, 0.12), {
        front: on =>
          shape(on('M2 6V2.6Q3.5 .4 5 2.6V6Z'), '#4a2c3a') +
          line(on('M2 6V2.6Q3.5 .4 5 2.6V6M3.5 1.5V6'), '#fff3d0', 3),
      })
  // The staff, butler first; everyone looks towards the car.
  const staff = (x: number, z: number, tall: number, look: Partial<Look> & { top: string; legs: string }) =>
    blur(2, oval(cam.at(x, 0, z)[0] + 12, cam.at(x, 0, z)[1], 26, 4, '#5a3a50', 'opacity=".5"')) +
    actor(...cam.foot(x, z, tall), pose(0, [-10, 6], [10, -6], [-3, -1], [3, 1]), {
      lamp,
      mood: 'calm',
      turn: 0.6,
      ...look,
    })
  const maid = (x: number, z: number, hair: string) =>
    staff(x, z, 1.62, {
      top: '#2a2a48',
      legs: '#2a2a48',
      hair,
      style: 'bun',
      waist: 0.82,
      skirt: ['#2a2a48', 44, 11],
      chest: shape('M-4 3L-3 31H3L4 3L0 6Z', '#ffffff') + shape('M-6-1L0 4L6-1L5 3L0 6L-5 3Z', '#ffffff'),
      hat: shape(soft('-6,-5.6 -4,-10 0,-11.4 4,-10 6,-5.6 0,-7'), '#ffffff'),
    })
  const apron = (x: number, z: number) => {
    const [px, py, h] = cam.foot(x, z, 1.62)
    return shape(
      soft(
        `${px - h * 0.055},${py - h * 0.5}! ${px + h * 0.055},${py - h * 0.5}! ${px + h * 0.085},${py - h * 0.12}! ${px},${py - h * 0.1} ${px - h * 0.085},${py - h * 0.12}!`,
      ),
      '#f4f2fa',
    )
  }
  const footman = (x: number, z: number, hair: string) =>
    staff(x, z, 1.84, {
      top: '#1c2240',
      legs: '#1c2240',
      hair,
      chest:
        suitFront('#1c2240', '#ffffff') +
        shape('M-3 8L0 14L3 8L3 24H-3Z', '#e8c84a') +
        shape('M-2 1.4L0 2.6L2 1.4V4L0 3L-2 4Z', '#ffffff'),
    })
  // The dog trots towards the car; one unit is a centimetre.
  const fur = '#f4d08a',
    paw = (text: string, c: string) => shape(ribbon(points(text), [15, 10, 8, 7], 10, true), c),
    dog = group(
      'translate(262 534) scale(1.42)',
      blur(4, oval(4, 0, 66, 4.5, '#5a3a50', 'opacity=".6"')),
      lit(
        lamp,
        1.1,
        paw('30,-38 22,-22 26,-14 12,-8', dark(fur, 0.25)),
        paw('-36,-40 -24,-22 -30,-12 -24,-2', dark(fur, 0.25)),
        shape(soft('-48,-56 -64,-62 -86,-82! -90,-70 -70,-48 -50,-44'), light(fur, 0.1)),
        shape(soft('-50,-58 -30,-65 0,-61 28,-66 42,-60 46,-42 30,-30 4,-29 -18,-36 -40,-30 -54,-40'), fur),
        paw('34,-42 44,-24 50,-14 60,-3', fur),
        paw('-42,-46 -34,-26 -48,-14 -52,-2', fur),
        shape(
          soft('24,-62 40,-82 54,-93 68,-93 77,-86 94,-80 99,-74 95,-67 78,-64 66,-58 52,-42 34,-40'),
          fur,
        ),
      ),
      lit(lamp, 0.8, shape(soft('58,-91 49,-86 44,-70 49,-60 57,-66 63,-80'), dark(fur, 0.2))),
      oval(97, -76, 4, 3.4, '#3a2430'),
      oval(76, -81, 2, 2.3, '#3a2430'),
      line('M94-68Q86-66 78-69', dark(fur, 0.5), 1.3),
      shape(soft('84,-67 90,-67 90,-58 85,-59'), '#ff8a8a'),
      line('M40-46Q50-50 56-58', '#c83a4a', 4),
    )
  // The car from the side in centimetres, bonnet to the left.
  const green = '#1f5a4a',
    wheel = (x: number) =>
      oval(x, -36, 36, 36, '#1c1a28') +
      oval(x, -36, 27, 27, '#f0e0b8') +
      oval(x, -36, 24, 24, '#3a3444') +
      line(
        many(
          10,
          i =>
            `M${x} -36L${(x + Math.cos(i * 0.628) * 26).toFixed(1)} ${(-36 + Math.sin(i * 0.628) * 26).toFixed(1)}`,
        ),
        '#f0e0b8',
        2.6,
      ) +
      oval(x, -36, 6, 6, '#ffd25a')
  const [carX, carY] = cam.at(1.95, 0, 8.4),
    car = group(
      `translate(${carX} ${carY}) scale(${(cam.size(1.95, 0, 8.4) / 100).toFixed(3)})`,
      blur(7, oval(210, 2, 230, 10, '#5a3a50', 'opacity=".65"')),
      lit(
        lamp,
        2,
        shape(soft('150,-176! 300,-180 392,-174! 400,-160! 396,-96! 150,-96!'), '#2a2438'),
        shape(
          soft('22,-104! 40,-112 146,-118! 150,-96! 396,-100! 412,-84 414,-44! 20,-44!'),
          linear(0, -118, 0, -44, [0, '#5aa888'], [0.4, green], [1, '#0e2c30']),
        ),
        shape(soft('10,-112! 26,-116! 26,-44! 10,-44!'), '#ffd870'),
      ),
      shape('M160-166H244V-106H160ZM256-166H330V-106H256Z', '#c8e8f4', 'opacity=".85"'),
      shape('M170-166H196L176-106H160V-136Z', '#ffffff', 'opacity=".6"'),
      oval(206, -128, 12, 14, '#d8a080'),
      shape('M192-136H220L216-148H196Z', '#2a2438'),
      oval(294, -128, 12, 14, '#e0b090'),
      shape(soft('276,-138 294,-152 312,-138 294,-134'), '#a83a5a'),
      line(
        'M40-106V-50M60-108V-50M80-110V-50M100-112V-50M150-118V-46M250-100V-46M340-100V-46',
        '#0e2c30',
        2.4,
      ),
      oval(6, -92, 13, 15, '#ffd870'),
      oval(3, -92, 8, 12, '#fffbe0'),
      shape(
        soft(
          '-26,-36! -10,-74 40,-84 84,-66 110,-30! 300,-30! 318,-66 360,-82 410,-70 430,-30! 420,-24! 330,-24! 90,-24! -20,-30',
        ),
        '#14241f',
      ),
      wheel(34),
      wheel(366),
    )
  return (
    sky([0, '#5aa0d8'], [0.35, '#a8d8ec'], [0.62, '#fff0c0'], [1, '#ffe0a0']) +
    glow(120, 130, 460, '#fff6c8', 0.95) +
    cloud(210, 120, 300, '#fffbf0', '#e8d0c0', 4, 0.85) +
    cloud(800, 90, 330, '#fffbf0', '#d8d0d0', 8, 0.85) +
    many(13, i => foliage(20 + i * 78, 378 - (i % 3) * 8, 66, 46, i % 2 ? '#7a9a5a' : '#8aa862', i)) +
    manor +
    fog(392, 44, '#fff0c0', 0.45) +
    many(4, i => foliage([40, 150, 826, 930][i]!, 380, 74, 62, '#5a8a4c', i + 5)) +
    rect(0, 396, 960, 150, linear(0, 396, 0, 540, [0, '#9ac05a'], [1, '#4a8a4c'])) +
    shape(
      cam.flat([-3.4, 0, 56], [3.4, 0, 56], [9, 0, 22], [30, 0, 9], [30, 0, 1], [-9, 0, 1], [-8, 0, 9]),
      linear(0, 396, 0, 540, [0, '#fff0cc'], [0.4, '#f0d0a0'], [1, '#c89a7a']),
    ) +
    many(260, () => {
      const t = r() ** 0.6
      return oval(
        r() * 960,
        430 + t * 108,
        1 + t * 3,
        0.8 + t * 1.4,
        r() < 0.5 ? '#fff6e0' : '#a87a68',
        'opacity=".55"',
      )
    }) +
    // Kitchen maid to butler on the left, housekeeper and footmen on the right.
    [
      [-5.1, '#c89a5a'],
      [-4.25, '#5a3424'],
      [-3.4, '#8a5030'],
      [-2.55, '#2c1c1c'],
    ]
      .map(([x, c]) => maid(x as number, 11.6, c as string) + apron(x as number, 11.6))
      .join('') +
    footman(-1.6, 11.6, '#3a2820') +
    footman(-0.7, 11.6, '#a87a4a') +
    staff(0.3, 11.4, 1.88, {
      top: '#16162a',
      legs: '#4a4a5e',
      hair: '#b8b4bc',
      bulk: 1.16,
      skirt: ['#16162a', 12, 8],
      chest: suitFront('#16162a', '#ffffff', '#8a8a9a'),
    }) +
    staff(1.3, 11.5, 1.66, {
      top: '#3a2238',
      legs: '#3a2238',
      hair: '#6a4434',
      style: 'bun',
      waist: 0.84,
      skirt: ['#3a2238', 45, 12],
      chest: shape('M-2 0L0 2.4L2 0L1.4 4H-1.4Z', '#f4ecf0') + oval(0, 4, 0.8, 0.8, '#ffd25a'),
    }) +
    car +
    dog +
    vignette(0.3, '#3a1c3a')
  )
}
