// Eight heroes of film and cartoon who keep the player company while a screen loads, and the caption below them.
import type { PictureName } from '../../src/animations/pictures.ts'
import { pictureFrame } from '../../src/animations/pictures.ts'
import { animationPicture } from '../kit/animationPicture.ts'
import { oval, part, stuff } from '../kit/icons.ts'
import {
  at,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  inside,
  spot,
  starPoints,
  stroke,
} from '../kit/paint.ts'
import { type Ramp, tone, warm } from '../kit/palette.ts'
import { lettering } from '../kit/render.ts'
import type { Family } from '../workshop/family.ts'

// Everybody stands on (100, 192); the middle of the head is (100, 84). They are shown small: few, large shapes.
const line = 5.5
const piece = (d: string, ramp: Ramp, height = 60) => part(d, ramp, height, line)
const feet = (ramp: Ramp) =>
  piece(box(68, 172, 29, 19, 9), ramp, 20) + piece(box(103, 172, 29, 19, 9), ramp, 20)
const trunk = (ramp: Ramp) => piece('M72 128H128L138 176Q138 182 131 182H69Q62 182 62 176Z', ramp, 56)
const arms = (ramp: Ramp, skin: Ramp) =>
  [-1, 1]
    .map(
      side =>
        piece(disc(100 + side * 47, 162, 9), skin, 20) +
        at(100 + side * 36, 138, piece(box(-8.5, -6, 17, 27, 8.5), ramp, 30), 1, side * -26),
    )
    .join('')
const eyes = (y = 88, ink = '#2b1240') =>
  [82, 118].map(x => fill(oval(x, y, 6.6, 9), ink) + fill(disc(x - 2, y - 3.4, 2.7), '#ffffff')).join('')
const smile = (y = 104) =>
  fill(`M88 ${y}Q100 ${y + 4} 112 ${y}Q110 ${y + 14} 100 ${y + 14}Q90 ${y + 14} 88 ${y}Z`, '#7a1d3a') +
  fill(oval(100, y + 11, 5.5, 2.8), tone.red.light)
const cheeks = (y = 102) => spot(70, y, 11, 8, '#ff5d7d', 0.75) + spot(130, y, 11, 8, '#ff5d7d', 0.75)
const head = (skin: Ramp) => piece(oval(100, 84, 49, 45), skin, 90)
const face = (skin: Ramp) => head(skin) + cheeks() + eyes() + smile()
const { skin, tan, brown } = stuff

function cowboy(): string {
  const brim = 'M7 50Q16 33 35 42Q62 53 100 53Q138 53 165 42Q184 33 193 50Q180 72 100 72Q20 72 7 50Z'
  const crown = 'M60 56C56 30 62 11 79 10C90 9 92 17 100 17C108 17 110 9 121 10C138 11 144 30 140 56Z'
  return (
    feet(tone.wood) +
    arms(tone.red, tan) +
    trunk(tone.red) +
    fill(box(64, 160, 72, 9), tone.gold.deep) +
    piece(box(91, 157, 18, 15, 4), tone.gold, 16) +
    face(tan) +
    piece('M70 126Q100 138 130 126L102 152Q100 154 98 152Z', tone.blue, 26) +
    piece(crown, tone.wood, 60) +
    inside(crown, fill(box(50, 41, 100, 12), tone.gold.base)) +
    piece(brim, tone.wood, 34) +
    glint(77, 25, 4, 8, 14, 0.6)
  )
}
function princess(): string {
  const hair = { ...tone.gold, light: '#fff0a0', base: '#ffd04a', shade: '#ef9220' }
  const dress = 'M80 126H120L146 180Q146 187 138 187H62Q54 187 54 180Z'
  return (
    piece(
      'M100 30C142 30 158 58 156 92C154 122 166 140 150 152H50C34 140 46 122 44 92C42 58 58 30 100 30Z',
      hair,
      120,
    ) +
    arms(stuff.pink, skin) +
    piece(dress, stuff.pink, 60) +
    inside(
      dress,
      fill('M50 168Q62 178 74 168Q86 178 98 168Q110 178 122 168Q134 178 150 168V190H50Z', '#ffe8f5'),
    ) +
    face(skin) +
    piece(
      'M52 84C50 50 70 36 100 36C130 36 150 50 148 84C138 74 130 62 126 54C108 72 74 74 52 84Z',
      hair,
      40,
    ) +
    piece('M66 43L61 14L80 27L100 9L120 27L139 14L134 43Q100 33 66 43Z', tone.gold, 34) +
    fill(disc(100, 26, 5), tone.red.base) +
    glint(74, 54, 10, 3.4, -32, 0.7)
  )
}
function wizard(): string {
  const hat = 'M46 66C62 58 78 32 96 10C100 5 106 7 107 12C112 32 134 56 154 66Q100 50 46 66Z'
  const beard = 'M56 100Q78 112 100 104Q122 112 144 100C146 136 124 166 100 172C76 166 54 136 56 100Z'
  return (
    feet(tone.gold) +
    arms(tone.purple, skin) +
    trunk(tone.purple) +
    head(skin) +
    cheeks(100) +
    piece(beard, stuff.milk, 70) +
    piece('M74 103Q88 92 100 102Q112 92 126 103Q114 116 100 109Q86 116 74 103Z', stuff.milk, 20) +
    piece(disc(100, 97, 7.5), skin, 14) +
    eyes(84) +
    piece(hat, tone.purple, 70) +
    [
      [98, 26, 8],
      [82, 46, 6],
      [117, 44, 7],
    ]
      .map(([x, y, r]) => fill(corners(starPoints(x, y, r), 1.4), tone.gold.light))
      .join('') +
    piece('M32 70Q100 40 168 70Q172 80 160 82Q100 62 40 82Q28 80 32 70Z', tone.purple, 22)
  )
}
function pirate(): string {
  const hat =
    'M10 62C8 46 20 40 34 42C50 22 76 15 100 15C124 15 150 22 166 42C180 40 192 46 190 62C170 74 130 58 100 58C70 58 30 74 10 62Z'
  return (
    feet(tone.wood) +
    arms(tone.blue, brown) +
    trunk(tone.blue) +
    fill('M88 128H112L108 182H92Z', stuff.milk.light) +
    fill(box(64, 158, 72, 10), tone.gold.deep) +
    piece(box(90, 155, 20, 16, 4), tone.gold, 16) +
    head(brown) +
    cheeks() +
    fill(oval(82, 88, 6.6, 9), '#240f1c') +
    fill(disc(80, 84.6, 2.7), '#ffffff') +
    stroke('M52 70L146 96', '#1b1240', 5) +
    fill(oval(118, 88, 13, 13.5), '#1b1240') +
    smile() +
    piece(hat, tone.navy, 54) +
    stroke('M20 60C40 64 72 50 100 50C128 50 160 64 180 60', tone.gold.light, 5) +
    fill(disc(100, 31, 9), '#ffffff') +
    fill(box(94, 34, 12, 9, 3), '#ffffff') +
    fill(disc(96.4, 31, 2.8) + disc(104, 31, 2.8), tone.navy.deep)
  )
}
function astronaut(): string {
  const suit = stuff.milk
  const visor = oval(100, 80, 44, 38)
  return (
    feet(suit) +
    arms(suit, tone.blue) +
    trunk(suit) +
    piece(box(82, 148, 36, 22, 6), tone.blue, 22) +
    fill(disc(92, 159, 4), tone.red.light) +
    fill(disc(104, 159, 4), tone.green.light) +
    piece(oval(100, 74, 62, 60), suit, 116) +
    piece(box(30, 62, 14, 30, 7), tone.red, 30) +
    piece(box(156, 62, 14, 30, 7), tone.red, 30) +
    fill(visor, '#1a2f7a', `stroke="${tone.steel.shade}" stroke-width="5"`) +
    inside(
      visor,
      at(100, 84, at(-100, -84, face(tan)), 0.9) +
        fill('M60 110L104 32H120L74 122Z', '#ffffff', 'opacity="0.22"'),
    ) +
    glint(64, 34, 12, 5, -38)
  )
}
function robot(): string {
  const metal = { ...tone.blue, light: '#a6e4ff', base: '#53b4ee', shade: '#2776c4' }
  const lamp = (x: number) => fill(disc(x, 80, 13), '#fff8d8') + fill(disc(x, 82, 6.5), '#1a2f7a')
  const screen = box(56, 58, 88, 50, 18)
  return (
    [72, 108].map(x => piece(box(x, 166, 20, 24, 6), tone.steel, 24)).join('') +
    [-1, 1]
      .map(
        side =>
          at(100 + side * 56, 140, piece(box(-9, -8, 18, 34, 9), tone.steel, 34), 1, side * -18) +
          piece(disc(100 + side * 64, 166, 11), tone.gold, 20),
      )
      .join('') +
    piece(box(60, 126, 80, 50, 14), metal, 50) +
    piece(disc(100, 150, 13), tone.gold, 26) +
    stroke('M100 46V30', tone.steel.deep, 14) +
    stroke('M100 46V30', tone.steel.base, 5) +
    piece(disc(100, 25, 9), tone.red, 18) +
    piece(box(24, 66, 16, 30, 7), tone.gold, 30) +
    piece(box(160, 66, 16, 30, 7), tone.gold, 30) +
    piece(box(38, 43, 124, 80, 27), metal, 80) +
    fill(screen, '#12306f') +
    edge(screen, 0, 4, '#07153c', 0.8, 1) +
    lamp(80) +
    lamp(120) +
    stroke('M89 100H111', tone.green.light, 5) +
    glint(62, 52, 11, 3.4)
  )
}
function vampire(): string {
  const pale: Ramp = {
    shine: '#ffffff',
    light: '#f4efff',
    base: '#d3c8f5',
    shade: '#9a89d2',
    deep: '#34205f',
  }
  const hair =
    'M52 88C46 50 66 32 100 32C134 32 154 50 148 88C142 78 138 70 130 64L100 82L70 64C62 70 58 78 52 88Z'
  return (
    piece(
      'M100 186H42C36 150 30 122 22 92C44 96 58 104 70 116H130C142 104 156 96 178 92C170 122 164 150 158 186Z',
      tone.red,
      96,
    ) +
    feet(tone.navy) +
    trunk(tone.navy) +
    fill('M86 128H114L100 168Z', '#ffffff') +
    piece('M86 130L98 136V142L86 148ZM114 130L102 136V142L114 148Z', tone.red, 18) +
    head(pale) +
    cheeks() +
    eyes() +
    stroke('M84 106Q100 116 116 106', '#4a1030', 4.6) +
    fill(
      'M88 107.5L92 118L96.5 110ZM112 107.5L108 118L103.500 110Z',
      '#ffffff',
      'stroke="#4a1030" stroke-width="1.6" stroke-linejoin="round"',
    ) +
    piece(hair, { ...tone.navy, light: '#5a4aa8', base: '#35286f', shade: '#211650', deep: '#120a34' }, 56) +
    glint(78, 46, 11, 3.4, -22, 0.6)
  )
}
function ghost(): string {
  const sheet = { ...stuff.milk, base: '#dfe4ff', shade: '#a99be6' }
  const body =
    'M100 14C140 14 160 48 160 90L163 172C163 186 153 188 145 178C137 168 130 168 122 178C114 188 106 188 100 178C94 188 86 188 78 178C70 168 63 168 55 178C47 188 37 186 37 172L40 90C40 48 60 14 100 14Z'
  return (
    piece(body, sheet, 170) +
    piece('M46 116C34 112 30 128 40 138C46 143 53 141 54 134Z', sheet, 26) +
    piece('M154 116C166 112 170 128 160 138C154 143 147 141 146 134Z', sheet, 26) +
    at(
      0,
      -6,
      spot(64, 104, 13, 9, '#ff6f9d', 0.8) +
        spot(136, 104, 13, 9, '#ff6f9d', 0.8) +
        at(-14, -14, eyes(90), 1.14) +
        at(-20, -18, smile(106), 1.2),
    ) +
    glint(68, 44, 7, 16, 30)
  )
}

/** Front to back, as the document stacks them. */
const heroes = [vampire, pirate, astronaut, robot, wizard, princess, cowboy, ghost]

const dot = () =>
  fill(disc(7, 6, 5.6), warm.halo, 'opacity="0.7"') +
  fill(disc(7, 6, 4.8), down(warm.core, warm.light, warm.glow))
/** The word ends at the right edge, beside its dots, and stands on their line. */
function caption(name: PictureName, text: string, line: number) {
  const [width] = pictureFrame(name)
  return animationPicture(name, () => lettering(text, width / 2, line, 64, tone.blue, width - 6))
}

export default {
  animations: Object.fromEntries([
    ...(['en', 'ru'] as const).flatMap(language => [
      ...[0, 1, 2].map(i => animationPicture(`loader_${language}_${i}` as 'loader_en_0', dot)),
      ...heroes.map((draw, i) => {
        const name = `loader_${language}_${i + 4}` as 'loader_en_4'
        const [width, height] = pictureFrame(name)
        return animationPicture(name, () => at(width / 2 - 100, height - 197, draw()))
      }),
    ]),
    caption('loader_en_3', 'LOADING', 40),
    caption('loader_ru_3', 'ЗАГРУЗКА', 35),
    caption('loader_es_3', 'CARGANDO', 35),
    caption('loader_id_3', 'MEMUAT', 55),
  ]),
} satisfies Family
