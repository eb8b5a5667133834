import { type Lamp, lit } from '../actors.ts'
import { limb } from '../folk.ts'
import { type Glow, haze, round } from '../form.ts'
import {
  blur,
  clip,
  cloud,
  dark,
  foliage,
  glow,
  group,
  H,
  light,
  line,
  linear,
  many,
  oval,
  points,
  rect,
  ribbon,
  ridge,
  shape,
  sky,
  soft,
  vignette,
  W,
} from '../kit.ts'
import { scatter } from '../toon.ts'

const noon: Lamp = { from: [-0.5, -0.86], rim: '#fffbe0', shade: '#2c3a8a', edge: 0.9, depth: 0.4 }
const high: Glow = { from: 240, sun: '#fff8d8', shade: '#3a3a94', lit: 0.7, dim: 0.65 }

interface Pup {
  fur: string
  ear: string
  /** Colour of helmet and rucksack. */
  kit: string
  hat: 'fire' | 'hard' | 'police' | 'pilot'
  /** What is strapped to the rucksack, drawn round its middle. */
  tool: string
  spots?: boolean
}
/** A puppy from behind that sits with its paws up, its seat at 0, 0 and 240 high; the wind lifts its ears. */
const pup = ({ fur, ear, kit, hat, tool, spots }: Pup) => {
  const skull = soft('0,-242 50,-228 68,-186 60,-140 30,-116 -30,-116 -60,-140 -68,-186 -50,-228'),
    trunk = soft('-56,4 -68,-44 -52,-112 52,-112 68,-44 56,4 0,18')
  const dot = (x: number, y: number, a: number, b = a) => (spots ? oval(x, y, a, b, '#3a3450') : '')
  const flap = (s: number) =>
    shape(
      soft(
        `${s * 34},-206! ${s * 62},-222 ${s * 96},-258 ${s * 128},-256 ${s * 132},-232 ${s * 106},-204 ${s * 66},-176 ${s * 44},-176!`,
      ),
      ear,
    )
  const paw = (s: number) =>
    round(
      high,
      7,
      limb(`${s * 40},-92 ${s * 84},-112 ${s * 108},-158`, [36, 33, 31], fur),
      oval(s * 112, -166, 20, 21, light(fur, 0.35)),
    ) + line(`M${s * 106}-184q-2 8 0 13M${s * 119}-183q2 8 0 13`, dark(fur, 0.35), 2.6)
  const helmet = {
    fire:
      round(
        high,
        8,
        shape(soft('-66,-184! -64,-232 -32,-260 32,-260 64,-232 66,-184!'), kit),
        shape(soft('-84,-190 -50,-198 50,-198 84,-190 74,-166 40,-154 -40,-154 -74,-166'), light(kit, 0.08)),
      ) + round(high, 4, shape(soft('-8,-268! 8,-268! 12,-196! -12,-196!'), dark(kit, 0.2))),
    hard:
      round(
        high,
        8,
        shape(soft('-66,-184! -64,-230 -34,-258 34,-258 64,-230 66,-184!'), kit),
        shape(soft('-78,-186 -40,-194 40,-194 78,-186 40,-174 -40,-174'), light(kit, 0.2)),
      ) +
      [-26, 0, 26]
        .map(x => round(high, 3, limb(`${x * 0.7},-254 ${x * 1.15},-196`, [10, 11], light(kit, 0.25))))
        .join(''),
    police:
      round(high, 8, shape(soft('-66,-182! -64,-230 -34,-258 34,-258 64,-230 66,-182! 0,-174'), kit)) +
      line('M-64-194Q0-182 64-194', '#ffd84a', 9) +
      round(high, 3, shape(soft('-14,-266! 14,-266! 16,-252! -16,-252!'), '#8ae0ff')),
    pilot:
      round(high, 8, shape(soft('-66,-160! -68,-224 -34,-256 34,-256 68,-224 66,-160! 0,-148'), kit)) +
      line('M-67-204Q0-190 67-204', '#6a3a6a', 10) +
      line('M0-256V-150', dark(kit, 0.25), 4),
  }[hat]
  return (
    round(high, 5, limb('6,-8 34,8 62,-14 70,-36', [18, 17, 14, 8], fur)) +
    paw(-1) +
    paw(1) +
    round(high, 12, shape(trunk, fur)) +
    clip(trunk, dot(58, -6, 16, 13), dot(-62, -60, 12, 15)) +
    round(high, 6, flap(-1), flap(1)) +
    round(high, 12, shape(skull, fur)) +
    clip(skull, dot(56, -148, 21, 22), dot(-40, -124, 9, 8)) +
    // The rucksack with its straps, a print on the flap.
    line('M-36-112Q-54-70-44-20M36-112Q54-70 44-20', dark(kit, 0.4), 11) +
    round(high, 9, rect(-44, -118, 88, 100, kit, 'rx="24"')) +
    shape(soft('-44,-82! 0,-70 44,-82! 44,-104 30,-118! -30,-118! -44,-104'), dark(kit, 0.16)) +
    oval(0, -93, 8, 6.4, '#ffffff') +
    [-11, -4, 4, 11].map((d, i) => oval(d, -104 - (i % 3 ? 3 : 0), 3.1, 4, '#ffffff')).join('') +
    group('translate(0 -44)', tool) +
    helmet
  )
}

/** Down the long slide of a lookout tower, seen from its top: puppies with helmets and rucksacks race to a fire engine, a digger and a police car, paws in the air and ears flying, another flies over the bay. */
export default function downTheSlide(): string {
  const steel = '#d4dcf0',
    fireDog = pup({
      fur: '#fbf6f0',
      ear: '#3a3450',
      kit: '#ee3340',
      hat: 'fire',
      spots: true,
      // A rolled hose.
      tool:
        round(high, 4, oval(0, 0, 25, 24, '#ffd04a')) +
        `<circle r="15" fill="none" stroke="#c8801c" stroke-width="3.4"/><circle r="7" fill="none" stroke="#c8801c" stroke-width="3.4"/>` +
        round(high, 2, limb('20,12 40,20', [9, 13], steel)),
    }),
    digger = pup({
      fur: '#c88a54',
      ear: '#8a5030',
      kit: '#ffbe2a',
      hat: 'hard',
      tool:
        round(high, 3, limb('0,-14 0,12', [9, 9], '#8a5030')) +
        round(high, 3, shape(soft('-16,6! 16,6! 13,28 0,38! -13,28'), steel)),
    }),
    police = pup({
      fur: '#a8703c',
      ear: '#5a3a34',
      kit: '#2f6ae0',
      hat: 'police',
      tool:
        round(high, 3, shape('M-5-18H5L20 22H-20Z', '#ff7a2a')) + shape('M-11 2H11L14 10H-14Z', '#ffffff'),
    }),
    pilot = pup({ fur: '#e8c08a', ear: '#c8905a', kit: '#f478b0', hat: 'pilot', tool: '' })

  // ---- the slide: from our feet down to the vehicles ----
  const way = points('60,700 250,520 520,436 656,372 570,318 486,290 560,258 720,262'),
    sizes = [700, 430, 270, 160, 104, 74, 56, 44],
    band = (k: number, fill: string, more = '') =>
      shape(
        ribbon(
          way,
          sizes.map(s => s * k),
          70,
        ),
        fill,
        more,
      )
  const slide =
    blur(8, group('translate(14 40)', band(1.14, '#1f5a5a', 'opacity=".45"'))) +
    // Its thickness shows below the outer edge.
    shape(
      ribbon(
        way.map(([x, y], i) => [x + sizes[i]! * 0.02, y + sizes[i]! * 0.1]),
        sizes.map(s => s * 1.18),
        70,
      ),
      '#8a1a44',
    ) +
    band(1.18, linear(0, 260, 0, H, [0, '#d82a44'], [1, '#f04048'])) +
    band(1.08, '#ff9484') +
    band(0.98, linear(0, 260, 0, H, [0, '#ffb62e'], [1, '#ffd64a'])) +
    band(0.56, '#ffeb96', 'opacity=".6"') +
    band(0.12, '#fffbe0', 'opacity=".6"')

  // ---- vehicles on their pad ----
  const wheel = (x: number, r = 17) =>
    round(high, 3, oval(x, 0, r, r, '#2a2844')) + oval(x, 0, r * 0.5, r * 0.5, steel)
  const pane = (d: string) => shape(soft(d), linear(0, -60, 0, -20, [0, '#e4fcff'], [1, '#6ab4e4']))
  const engine =
    round(high, 5, shape(soft('-76,-62! 44,-62! 66,-56 74,-28! 80,-22 80,0! -76,0!'), '#ee3340')) +
    pane('30,-54! 50,-54 60,-48 66,-28! 30,-28!') +
    rect(-76, -16, 156, 5, '#ffffff') +
    line(`M-84-70H36M-84-80H36${many(7, i => `M${-78 + i * 18}-80v10`)}`, '#f0f4ff', 3.4) +
    round(high, 2, rect(44, -70, 16, 9, '#4ab8ff', 'rx="3"')) +
    wheel(-46) +
    wheel(48)
  const excavator =
    round(high, 4, limb('34,-40 66,-84 98,-40', [11, 10, 8], '#f0a01c')) +
    round(high, 3, shape(soft('88,-42! 112,-42! 108,-16 90,-14!'), '#8a94b8')) +
    round(high, 5, shape(soft('-48,-70! 10,-70! 18,-36! 44,-32! 46,-8! -52,-8!'), '#ffbe2a')) +
    pane('-34,-62! 2,-62! 10,-34! -34,-34!') +
    round(high, 4, rect(-54, -14, 104, 28, '#3a3654', 'rx="14"')) +
    many(4, i => oval(-38 + i * 24, 0, 7, 7, steel))
  const patrolCar =
    round(high, 5, shape(soft('-74,-6! -74,-30 -50,-36! -32,-62 20,-62 42,-36! 70,-30 76,-6!'), '#2f6ae0')) +
    pane('-40,-36! -26,-54 -6,-56! -6,-36!') +
    pane('2,-36! 2,-56! 16,-54 32,-36!') +
    rect(-74, -24, 149, 6, '#ffffff') +
    round(high, 2, rect(-14, -72, 11, 10, '#ff4a4a', 'rx="3"'), rect(-1, -72, 11, 10, '#6ad0ff', 'rx="3"')) +
    wheel(-44, 15) +
    wheel(46, 15)

  // ---- the bay: a lighthouse, a little town, a bridge ----
  const bay =
    ridge(5, 196, 60, '#8ab8e0', '#a4d4e0') +
    ridge(9, 206, 30, '#7ac4b0', '#8ad0a8') +
    many(9, i =>
      group(
        `translate(${52 + i * 33} ${204 - (i % 3) * 4})`,
        rect(-12, -20, 24, 22, ['#ffffff', '#ffe8c0', '#ffd0c0'][i % 3]!),
        shape('M-16-18L0-34L16-18Z', ['#e8604a', '#4a90d8', '#f0a03a'][i % 3]!),
        rect(-4, -13, 8, 8, '#5a8ab0'),
      ),
    ) +
    rect(0, 204, W, 60, linear(0, 204, 0, 262, [0, '#3a9ae4'], [1, '#8ae4f0'])) +
    scatter(3, 26, r => rect(r() * W, 210 + r() * 40, 14 + r() * 36, 2.2, '#ffffff', 'opacity=".75"')) +
    lit(noon, 1.6, shape('M416 206L422 132H440L446 206Z', '#ffffff')) +
    shape('M418 186H444L443 170H419ZM420 154H442L441 140H421Z', '#e8384a') +
    rect(421, 118, 20, 14, '#ffe88a') +
    shape('M416 120L431 104L446 120Z', '#e8384a') +
    shape(soft('676,226! 690,236 730,236 744,224!'), '#e8502f') +
    shape('M706 222V180L740 220Z', '#ffffff')
  const hydrant =
    round(
      high,
      4,
      rect(-15, -50, 30, 52, '#ee3340', 'rx="5"'),
      rect(-21, -6, 42, 10, '#ee3340', 'rx="4"'),
      oval(0, -52, 17, 13, '#ee3340'),
      rect(-25, -38, 50, 13, '#ee3340', 'rx="5"'),
    ) + oval(0, -31, 6, 6, '#ffd84a')
  return (
    sky([0, '#2a8af0'], [0.24, '#7accff'], [0.4, '#e4faff']) +
    cloud(210, 96, 280, '#ffffff', '#a8d0f4', 3) +
    cloud(590, 74, 190, '#ffffff', '#a8d0f4', 6) +
    bay +
    shape(
      soft('-20,262! 200,244 420,250 640,240 980,236! 980,570! -20,570!'),
      linear(0, 240, 0, H, [0, '#b4e870'], [0.5, '#62c85a'], [1, '#2f9a58']),
    ) +
    foliage(64, 262, 60, 30, '#4fb458', 3) +
    foliage(934, 250, 54, 34, '#4fb458', 5) +
    // Their parking place.
    shape(soft('640,282! 940,256 980,262! 980,410! 800,420 690,360!'), '#c8ccdc') +
    line('M700 306L960 286', '#ffffff', 4, 'stroke-dasharray="22 16"') +
    slide +
    blur(
      3,
      oval(730, 282, 66, 6, '#2a3a6a', 'opacity=".5"'),
      oval(868, 286, 62, 6, '#2a3a6a', 'opacity=".5"'),
      oval(826, 396, 94, 7, '#2a3a6a', 'opacity=".5"'),
    ) +
    group('translate(728 270) scale(.8)', patrolCar) +
    group('translate(862 276) scale(.82)', excavator) +
    glow(880, 300, 50, '#6ad0ff', 0.4) +
    group('translate(822 380) scale(1.18)', engine) +
    blur(4, oval(776, 486, 30, 6, '#1f5a4a', 'opacity=".6"')) +
    group('translate(772 480)', hydrant) +
    scatter(7, 30, q => {
      const [x, y] = [770 + q() * 190, 430 + q() * 100]
      return oval(x, y, 4, 3, ['#ffffff', '#ffe070', '#ff9ab0'][Math.floor(q() * 3)]!)
    }) +
    // Three on the slide, one in the air.
    blur(3, oval(520, 300, 26, 4, '#a8501c', 'opacity=".5"')) +
    group('translate(518 297) rotate(8) scale(.29)', police) +
    blur(5, oval(650, 420, 66, 9, '#a8501c', 'opacity=".5"')) +
    group('translate(642 410) rotate(-9) scale(.62)', digger) +
    blur(8, oval(288, 518, 120, 14, '#a8501c', 'opacity=".55"')) +
    group('translate(284 504) rotate(7) scale(1.22)', fireDog) +
    group(
      'translate(806 168) rotate(-10) scale(.42)',
      round(
        high,
        4,
        shape(soft('-40,-76! -130,-120 -200,-66! -120,-50 -40,-36'), '#f8f0fa'),
        shape(soft('40,-76! 130,-120 200,-66! 120,-50 40,-36'), '#f8f0fa'),
      ),
      pilot,
    ) +
    haze(150, 60, 400, 200, '#fffbe0', 0.25) +
    vignette(0.25, '#1c2a7a')
  )
}
