import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  dice,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  type Pt,
  radial,
  rect,
  ribbon,
  shape,
  sky,
  soft,
  sun,
  vignette,
  W,
} from '../kit.ts'
import { camera, tile } from '../room.ts'
import { scatter, spark } from '../toon.ts'

const low: Lamp = { from: [0.6, -0.8], rim: '#fff0b0', shade: '#2c1f5a', edge: 1, depth: 0.5 }

/** At sunset, high above a suburban street, a toy spaceman with folding wings flies after a removal van, a firework rocket strapped to his back; a cowboy doll with a pull string clings to him and holds on to his hat. */
export default function rocketRide(): string {
  const r = dice(1995),
    cam = camera({ eye: [0, 6.4, -4], tilt: -6.5, zoom: 0.86 })
  const road = cam.floor(0, -3.6, 700),
    lawn = cam.floor(0, -400, 700)
  const house = (x: number, z: number, c: string, roof: string) =>
    cam.box([x, 0, z], [9, 4.6, 10], c, {
      front: on =>
        shape(on(tile(1, 1.2, 1.8, 1.6)), '#fff2c0') + shape(on(tile(3.9, 1.6, 1.3, 3)), dark(c, 0.5)),
      [x > 0 ? 'left' : 'right']: (on: (d: string) => string) =>
        shape(on(tile(1.4, 1.2, 1.8, 1.6)), '#ffe6a0') + shape(on(tile(6.4, 1.2, 1.8, 1.6)), '#ffe6a0'),
    }) +
    shape(
      cam.flat([x - 5.2, 4.4, z - 5.6], [x - 5.2, 4.4, z + 5.6], [x, 8, z + 5.6], [x, 8, z - 5.6]),
      x > 0 ? light(roof, 0.12) : dark(roof, 0.2),
    ) +
    shape(
      cam.flat([x + 5.2, 4.4, z - 5.6], [x + 5.2, 4.4, z + 5.6], [x, 8, z + 5.6], [x, 8, z - 5.6]),
      x > 0 ? dark(roof, 0.1) : light(roof, 0.16),
    ) +
    shape(cam.flat([x - 4.5, 4.6, z - 5.01], [x, 7.7, z - 5.01], [x + 4.5, 4.6, z - 5.01]), light(c, 0.1))
  const tree = (x: number, z: number, c: string) => {
    const [px, py] = cam.at(x, 3.4, z),
      k = cam.size(x, 3, z),
      [fx, fy] = cam.at(x, 0, z)
    return (
      line(`M${fx} ${fy}V${py}`, '#6a4450', k * 0.5) +
      foliage(px, py, k * 2.4, k * 2.1, c, Math.round(x + z), 1)
    )
  }
  const colours = ['#f0a890', '#f4d8a0', '#a8c8d8', '#e8b0c0', '#c8d8a8']
  const street =
    shape(lawn('M0 0H800V700H0Z'), linear(0, 358, 0, H, [0, '#e8c080'], [0.3, '#8aba5a'], [1, '#3a8a5a'])) +
    shape(road('M0 0H7.2V700H0Z'), linear(0, 358, 0, H, [0, '#e8b8a0'], [0.4, '#9a8ab0'], [1, '#5a5488'])) +
    line(road('M0 0V700M7.2 0V700'), '#fff0d8', 3) +
    many(16, i => shape(road(tile(3.5, 560 + i * 9, 0.24, 4.4)), '#fff0c0')) +
    many(9, k => {
      const z = 128 - k * 13.5
      return (
        house(-15, z, colours[k % 5]!, ['#a8504a', '#6a5a9a', '#8a6048'][k % 3]!) +
        house(15, z - 4, colours[(k + 2) % 5]!, ['#6a5a9a', '#8a6048', '#a8504a'][k % 3]!) +
        tree(-7.4, z - 6, '#6aa84a') +
        tree(7.4, z - 9, '#7aae44')
      )
    })
  // The van: its tailgate is down, boxes stand inside, one has fallen out.
  const van =
    blur(
      5,
      shape(cam.flat([-1.9, 0, 27], [2.6, 0, 27], [2.6, 0, 37], [-1.9, 0, 37]), '#1c1a4a', 'opacity=".6"'),
    ) +
    cam.box([0.4, 0.7, 32], [3, 3.6, 8], '#f4b83a', {
      front: on =>
        shape(on(tile(0.2, 0.2, 2.6, 3.2)), '#4a2c3a') +
        shape(on(tile(0.4, 1.9, 1, 1.5)), '#d8a068') +
        shape(on(tile(1.5, 2.2, 1, 1.2)), '#c08a58') +
        shape(on(tile(0.7, 1.1, 0.9, 0.8)), '#e8b880') +
        line(on('M.4 2.6H1.4M1.500 2.8H2.5'), '#fff0d0', 2),
      top: on => line(on('M1.5 0V8M0 2H3M0 4H3M0 6H3'), '#ffe08a', 2),
    }) +
    shape(cam.flat([-1, 0.7, 28], [1.8, 0.7, 28], [1.8, 0.05, 25.6], [-1, 0.05, 25.6]), '#c88a30') +
    cam.box([-2.2, 0, 21], [1, 0.9, 1], '#d8a068', { top: on => line(on('M.5 0V1'), '#fff0d0', 2) })

  // ---- the spaceman: flat on the air, arms ahead; the dome mirrors the sky so that nobody sees his face ----
  const white = '#f2f4ff',
    trim = '#3f7ae0',
    red = '#f0603a'
  const wing = (d: string, tip: string, up = 1) =>
    lit(
      low,
      2.4,
      shape(soft(d), linear(0, up > 0 ? -150 : 0, 0, up > 0 ? -20 : 90, [0, '#ffffff'], [1, '#b8bce8'])),
    ) +
    clip(
      soft(d),
      shape(tip, red),
      line(up > 0 ? 'M-60-30L-96-200M-26-30L-62-200' : 'M-60 10L-110 120M-26 10L-76 120', trim, 9),
    )
  const spaceman =
    wing('6,-24! -64,-26! -128,-150! -112,-166 -84,-160!', 'M-140-180H-70L-86-136L-128-136Z') +
    lit(
      low,
      2.4,
      // Legs, boots, the far arm.
      limb('-66,8 -128,22 -190,20', [36, 30, 30], dark(white, 0.16)),
      shape(soft('-184,4 -214,0 -226,12 -222,40 -186,38'), dark(trim, 0.2)),
      limb('46,-8 104,-30 158,-34', [28, 24, 22], dark(white, 0.16)),
      oval(170, -35, 14, 12, red),
    ) +
    lit(
      low,
      2.6,
      limb('-60,-4 -124,0 -190,-8', [40, 34, 32], white),
      shape(soft('-184,-26 -214,-34 -230,-22 -224,10 -186,10'), trim),
      shape(soft('-84,-18 -50,-34 10,-40 54,-32 70,-8 62,18 10,30 -50,24 -80,14'), white),
      shape(soft('-84,-18 -66,-28 -60,22 -80,14'), trim),
      shape(soft('34,-37 54,-32 70,-8 62,18 44,24 52,-6'), trim),
    ) +
    many(3, i => oval(6 + i * 13, 14, 4.6, 4.6, [red, '#5ad07a', '#ffc83a'][i]!)) +
    lit(
      low,
      2.6,
      shape(
        soft('56,-34 92,-52 128,-40 138,-10 120,16 84,20 62,8'),
        linear(60, -50, 130, 20, [0, '#ffe8b0'], [0.4, '#8ac8f4'], [1, '#3a5ab0']),
      ),
    ) +
    shape(soft('80,-38 100,-44 120,-34 110,-30 92,-32'), '#ffffff', 'opacity=".85"') +
    wing('10,6! -62,8! -104,96! -86,112 -62,104!', 'M-130 130H-40L-52 84L-110 84Z', -1) +
    lit(
      low,
      2.4,
      limb('40,8 104,10 162,0', [32, 28, 25], white),
      shape(soft('142,-15 158,-17 160,16 144,16'), trim),
      oval(172, -1, 16, 14, red),
    )
  // The rocket between his wings, its tail of sparks.
  const rocket =
    lit(
      low,
      2,
      shape(
        soft('-104,-60! -14,-64! 14,-52 -14,-40! -104,-42!'),
        linear(0, -64, 0, -40, [0, '#ff8a5a'], [0.5, '#e0343c'], [1, '#8a1c3a']),
      ),
    ) +
    line('M-84-62V-41M-60-63V-41M-36-63V-40', '#ffe08a', 6) +
    line('M-50-68V-34M-26-68V-34', '#c8d0e8', 4)
  // ---- the cowboy: he hugs the spaceman's waist, legs flying; we see hat, back and boots ----
  const cowboy =
    lit(
      low,
      2.2,
      limb('-86,-96 -150,-92 -206,-120', [26, 20, 16], '#3a5a9a'),
      shape(soft('-200,-130 -222,-140 -244,-134 -236,-112 -206,-108'), '#7a4a30'),
      limb('-86,-88 -144,-66 -206,-78', [28, 22, 17], '#4a70b8'),
      shape(soft('-200,-90 -224,-100 -246,-90 -238,-70 -204,-66'), '#8a5636'),
      shape(soft('-100,-108 -60,-116 -20,-108 0,-92 -14,-72 -60,-70 -98,-78'), '#c8503c'),
      shape(soft('-84,-114 -56,-118 -36,-110 -44,-70 -80,-72'), '#e8c070'),
      limb('-14,-92 24,-70 30,-40', [20, 17, 14], '#c8503c'),
      oval(31, -32, 11, 11, '#e8b088'),
    ) +
    oval(-62, -92, 4.4, 4.4, '#3a2030') +
    line('M-62-92Q-100-130-140-128T-206-164', '#fff6e0', 2.6) +
    `<circle cx="-214" cy="-168" r="9" fill="none" stroke="#fff6e0" stroke-width="4.4"/>` +
    lit(
      low,
      2.2,
      shape(soft('-12,-90 8,-100 26,-84 14,-74 -6,-76'), '#3f7a5a'),
      oval(18, -106, 23, 21, '#e8b088'),
      shape(soft('-6,-104 -4,-122 14,-128 34,-120 20,-114 6,-110 2,-94'), '#6a3a2a'),
      group(
        'translate(12 -118) rotate(-14) scale(.86)',
        shape(
          soft('-26,0 -28,-26 -14,-40 0,-34 14,-40 28,-26 26,0'),
          linear(-28, 0, 28, 0, [0, '#8a5030'], [1, '#c8844a']),
        ),
        shape(soft('-27,-10 0,-4 27,-10 27,2 0,6 -27,2'), '#5a3020'),
        shape(soft('-58,-10 -44,0 0,4 44,0 58,-10 48,10 0,16 -48,10'), '#b0703c'),
      ),
      // He holds his hat fast.
      limb('-16,-102 -34,-140 -4,-158', [20, 17, 13], '#c8503c'),
      oval(2, -160, 11, 10, '#e8b088'),
    )
  const fire: Pt[] = [
    [350, 206],
    [250, 234],
    [130, 280],
    [-30, 350],
  ]
  return (
    sky([0, '#3f5ac8'], [0.3, '#a88ae0'], [0.52, '#ffb89a'], [0.66, '#ffe0a0']) +
    sun(800, 262, 44, '#fffbe0', '#ffd080') +
    cloud(140, 150, 300, '#ffe8e0', '#b89ad8', 5) +
    cloud(860, 110, 240, '#fff0e0', '#c8a0d0', 9) +
    many(30, i => foliage(i * 34 - 10, 352, 30 + r() * 12, 15, '#d0a080', i, 1)) +
    street +
    van +
    // ---- the flight ----
    blur(16, shape(ribbon(fire, [16, 50, 90, 130], 24), '#fff0e0', 'opacity=".55"')) +
    blur(
      4,
      shape(
        ribbon(fire.slice(0, 3), [16, 30, 4], 20),
        linear(350, 206, 130, 280, [0, '#ffffff'], [0.3, '#ffe060'], [1, '#ff7a2a', 0.1]),
      ),
    ) +
    glow(350, 206, 100, '#ffc04a', 1) +
    scatter(6, 60, q => {
      const t = q()
      return spark(
        350 - t * 330,
        206 + t * 130 + (q() - 0.5) * (30 + t * 130),
        3 + q() * 11,
        ['#ffffff', '#ffe060', '#ff9a4a'][Math.floor(q() * 3)]!,
      )
    }) +
    group('translate(500 236) rotate(-11) scale(1.16)', rocket, spaceman, cowboy) +
    rect(0, 0, W, H, radial(800, 262, 700, [0, '#ffe8a0', 0.22], [1, '#ffe8a0', 0])) +
    vignette(0.42, '#1c144a')
  )
}
