// The shine of a button, the spinner, and the loader: a film that steps through a lit gate, a genre in every frame.
import { animationPicture as part } from '../kit/animationPicture.ts'
import { coin, heart } from '../kit/icons.ts'
import {
  across,
  at,
  blur,
  box,
  corners,
  disc,
  down,
  edge,
  fill,
  glint,
  inside,
  radial,
  solid,
  tube,
} from '../kit/paint.ts'
import { night, tone, warm } from '../kit/palette.ts'
import { lettering } from '../kit/render.ts'
import type { Family } from '../workshop/family.ts'

// ---- button ----
const shineLight = () =>
  at(
    70,
    116,
    fill(box(-26, -110, 34, 220), across('#ffffff00', '#ffffffb0', '#ffffff00')) +
      fill(box(16, -110, 9, 220), across('#ffffff00', '#ffffff90', '#ffffff00')),
    1,
    22,
  )

function spinner(): string {
  const hole = (i: number) => {
    const angle = (i * 2 * Math.PI) / 5
    return fill(disc(21 + 10.5 * Math.cos(angle), 21 + 10.5 * Math.sin(angle), 4), i ? '#241a66' : warm.light)
  }
  return (
    fill(disc(21, 21, 20), tone.steel.deep) +
    fill(disc(21, 21, 18), radial('#ffffff', `${tone.steel.light}@0.6`, tone.steel.base)) +
    [0, 1, 2, 3, 4].map(hole).join('') +
    fill(disc(21, 21, 3.5), tone.gold.base)
  )
}

// ---- loader ----
const pitch = 250
/** One window more than the document shows: a step of the film brings it in. */
function strip(): string {
  const windows = Array.from({ length: 4 }, (_, i) => {
    const pane = box(i * pitch + 14, 33, pitch - 28, 148, 16)
    return (
      fill(pane, down('#3f55b0', '#26357c')) +
      edge(pane, 0, 5, night.ink, 0.5, 2) +
      edge(pane, 0, -2, night.line, 0.7)
    )
  }).join('')
  const holes = Array.from({ length: 20 }, (_, i) =>
    [8, 188].map(y => fill(box(i * 50 + 14, y, 22, 16, 5), '#c5d4ff')).join(''),
  ).join('')
  return (
    fill(box(0, 0, 1000, 214), down('#2b1d78', '#1b1356')) +
    fill(box(0, 0, 1000, 3), '#7a68d8') +
    windows +
    holes
  )
}
const gate = () =>
  fill(box(42, 42, 220, 210, 26), warm.glow, 'opacity="0.18"') + tube(box(42, 42, 220, 210, 26), 'gold', 8)

function rocket(): string {
  const hull = 'M50 4C66 18 72 38 70 62L66 76L34 76L30 62C28 38 34 18 50 4Z'
  const fin = (side: number) =>
    solid(
      corners(
        [
          [50 + side * 18, 50],
          [50 + side * 36, 70],
          [50 + side * 34, 86],
          [50 + side * 14, 74],
        ],
        4,
      ),
      tone.red,
      60,
      0.045,
    )
  return at(
    3,
    -6,
    fill('M38 78Q50 118 62 78Z', down(warm.glow, '#ff5a2a')) +
      fill('M44 78Q50 100 56 78Z', warm.core) +
      fin(-1) +
      fin(1) +
      solid(hull, tone.steel, 90) +
      inside(hull, fill('M0 0L100 0L100 25L0 25Z', tone.red.base)) +
      solid(disc(50, 44, 11), tone.gold, 50, 0.05) +
      fill(disc(50, 44, 7), down('#8fe4ff', '#2c83f0')) +
      glint(40, 34, 2.4, 8, 10, 0.8),
    1,
    0,
  )
}
function hat(): string {
  const crown = 'M28 60C26 38 28 22 38 20C44 18 46 24 50 24C54 24 56 18 62 20C72 22 74 38 72 60Z'
  const brim = 'M4 54C14 66 28 62 50 62C72 62 86 66 96 54C98 72 80 82 50 82C20 82 2 72 4 54Z'
  return (
    solid(crown, tone.wood, 80) +
    inside(crown, fill(box(20, 48, 60, 9), tone.red.base) + fill(box(20, 48, 60, 2.5), tone.red.light)) +
    solid(brim, tone.wood, 70) +
    at(42, 44, coin(), 0.16) +
    glint(36, 33, 2.5, 7, 10, 0.6)
  )
}
function ghost(): string {
  const body =
    'M50 8C72 8 82 26 82 48L84 88C84 94 78 94 74 88C70 82 66 82 62 88C58 94 54 94 50 88C46 82 42 82 38 88C34 94 30 94 26 88C22 82 16 94 16 88L18 48C18 26 28 8 50 8Z'
  const eye = (x: number) => fill(disc(x, 42, 6.5), '#33206e') + fill(disc(x - 2, 39.5, 2.2), '#ffffff')
  return (
    solid(body, { ...tone.plum, light: '#ffffff', base: '#e4dcff', shade: '#a99be6' }, 95) +
    eye(38) +
    eye(62) +
    fill('M42 56Q50 70 58 56Q50 59 42 56Z', '#33206e') +
    fill(disc(29, 52, 4.5), '#ff9dc4', 'opacity="0.8"') +
    fill(disc(71, 52, 4.5), '#ff9dc4', 'opacity="0.8"')
  )
}
function magnifier(): string {
  const glass = disc(42, 40, 27)
  return (
    at(42, 40, solid(box(30, -8, 32, 16, 7), tone.wood, 50, 0.05), 1, 45) +
    fill(disc(42, 40, 36), tone.gold.deep) +
    fill(disc(42, 40, 33), down(tone.gold.light, tone.gold.base, tone.gold.shade)) +
    fill(glass, down('#e6fbff', '#6bc6ff'), `stroke="${tone.gold.deep}" stroke-width="2"`) +
    inside(glass, fill('M10 52L46 8L58 8L18 64Z', '#ffffff', 'opacity="0.6"'))
  )
}
/** A laughing stage mask. */
function mask(): string {
  const face = 'M12 16Q50 30 88 16Q94 62 72 82Q50 98 28 82Q6 62 12 16Z'
  const eye = (x: number, turn: number) =>
    at(
      x,
      42,
      fill('M-11 5Q0 -13 11 5Q0 -3 -11 5Z', tone.gold.deep, `stroke="${tone.gold.deep}" stroke-width="2"`),
      1,
      turn,
    )
  return (
    solid(face, tone.gold, 90) +
    eye(33, -6) +
    eye(67, 6) +
    fill('M26 58Q50 66 74 58Q70 82 50 82Q30 82 26 58Z', tone.gold.deep) +
    fill('M36 74Q50 66 64 74Q58 80 50 80Q42 80 36 74Z', tone.red.base) +
    glint(26, 28, 7, 2.6, 14, 0.8)
  )
}
const prop = (draw: string) => at(10, 10, draw, 1.3)

const dot = () =>
  fill(disc(14, 14, 9), warm.halo, `opacity="0.7" ${blur(disc(14, 14, 9), 2.4)}`) +
  fill(disc(14, 14, 8), down(warm.core, warm.light, warm.glow))
const caption = (text: string) => lettering(text, 165, 40, 60, tone.blue, 318)

export default {
  animations: Object.fromEntries([
    part('shine_shape', () => fill(box(2, 2, 225, 71, 24), '#ffffff')),
    part('shine_light', shineLight),
    part('spinner', spinner),
    part('loader_strip', strip),
    part('loader_fade', () =>
      fill(box(0, 0, 750, 250), across('#ffffff00', '#ffffff@0.2', '#ffffff@0.8', '#ffffff00')),
    ),
    part('loader_gate', gate),
    part('loader_rocket', () => prop(rocket())),
    part('loader_hat', () => prop(hat())),
    part('loader_ghost', () => prop(ghost())),
    part('loader_heart', () => prop(heart())),
    part('loader_lens', () => prop(magnifier())),
    part('loader_mask', () => prop(mask())),
    part('loader_dot', dot),
    part('loader_ru', () => caption('ЗАГРУЗКА')),
    part('loader_en', () => caption('LOADING')),
    part('loader_es', () => caption('CARGANDO')),
    part('loader_id', () => caption('MEMUAT')),
  ]),
} satisfies Family
