import { type AnimationDocument, animation, type LayerTable, type Outline } from './builder'
import { catalogue, type Documents } from './catalogue'

// The digits are text, and their outlines travel with the document: no phone has to have the font.

const family = 'v_CCGlyphorLower'
const [size, style] = [150, 'Regular']
/** Width and outline of each digit, in hundredths of the letter's size above its base line. */
const digits: Record<string, [width: number, path: string]> = {
  '5': [
    48.5,
    'M13.1 -47.9C15.1 -49.3 17.1 -50.7 19.1 -52.1C15.8 -44.6 16.7 -42.9 24.7 -41.4C36 -39.3 46.8 -36.8 47.2 -23.4C47.8 -2.5 17.9 5.9 6.4 -1.6C3.7 -3.3 2.2 -6.1 1.8 -9.2C1.5 -11.5 1.7 -13.9 3 -15.8C6.7 -21.3 9.8 -15.2 13.4 -14.6C17.9 -13.8 23.6 -15.2 27.7 -17.1C29.7 -18 32 -19.4 32.3 -21.8C33.3 -31.2 5.3 -24.6 3.2 -41.3C2.6 -46 3.5 -58.9 7.2 -62.1C8.6 -63.3 38 -65.1 41.7 -63.2C45.9 -61 49.5 -51.8 43.5 -49.3C41.5 -48.5 38.9 -48.9 36.8 -48.9C28.9 -48.6 21 -47.7 13.1 -47.9Z',
  ],
  '4': [
    49.8,
    'M25.5 -57.7C26.7 -55.9 27.9 -54 29.1 -52.2C21.1 -45 16.4 -34.7 13.2 -24.7C12 -26.9 10.7 -29.2 9.5 -31.4C20.8 -25.2 46.1 -44.7 48.4 -25.7C49.8 -13.9 41.1 -17.8 29.9 -15.8C23.9 -14.7 14.1 -11.4 8.1 -13C-10 -18 15 -67.9 29.4 -67.9C45.4 -67.9 36.3 -30.4 35.7 -21.5C35.5 -18.5 36.4 -3 35.7 -1.1C34.9 1.1 32.8 2.3 30.6 2.5C15.8 3.6 28.8 -47.1 25.5 -57.7Z',
  ],
  '3': [
    49.3,
    'M31.3 -32.6C31.2 -33.8 31 -34.9 30.9 -36.1C35.3 -36 40.1 -35.5 43.8 -32.9C52.3 -27.1 49.9 -12.5 43.3 -6.3C38.1 -1.6 30.7 0.2 23.9 0.7C19 1.1 12.9 1.4 8.6 -1.4C7.3 -2.3 6.2 -3.4 5.6 -4.8C4.2 -7.6 4 -11.2 4.7 -14.3C7 -22.8 11.6 -14.4 18.8 -14.5C23.2 -14.6 27.9 -14.8 32.1 -16.5C34 -17.3 36.2 -18.6 36.5 -20.9C37.5 -28.5 20.3 -21.6 17.1 -28.5C10.3 -42.7 30 -36.4 32 -45.7C32.1 -46.5 32.1 -47.6 31.4 -48.2C30.4 -49 28.5 -48.8 27.3 -48.8C19 -48.6 11.2 -41 7.7 -42.9C-1.8 -48.2 7.4 -57.2 13.4 -60.2C19.9 -63.4 28.4 -64.8 35.4 -62.4C50 -57.4 48.8 -36.4 31.3 -32.6Z',
  ],
  '2': [
    50.1,
    'M19.1 -12.3C18 -13.6 17 -14.9 15.9 -16.2C24.9 -13.6 46.3 -21.7 48.3 -9.5C48.7 -6.7 48 -3.5 45.3 -2C43.2 -0.8 22.2 -0.5 17.4 0C11.9 0.4 4.7 2.1 2.2 -4.4C-3.9 -20.3 29.2 -27 29.3 -44.9C29.3 -46.3 28.7 -47.6 27.4 -48.1C18.5 -51 7 -31.9 2.6 -45.2C1.9 -47.4 1.9 -50.3 3.2 -52.3C8.2 -59.8 22.3 -65.2 31.1 -63C35.9 -61.8 39.4 -58.2 40.9 -53.5C46.8 -35.6 31.7 -22.3 19.1 -12.3Z',
  ],
  '1': [
    19.9,
    'M6.3 -58.6C8 -61.8 13 -62.4 14.6 -59C15.6 -56.6 15.2 -30 15.4 -4.6C15.3 0.2 13.4 1 10.6 1C7.4 1 5.8 -0.2 5.8 -4.6C5.4 -24 5.6 -42 5.6 -54C5.6 -56 5.8 -57.4 6.3 -58.6Z',
  ],
}

/** From path data of one closed line of curves. */
function outline(path: string): Outline {
  const [start, ...curves] = path
    .split(/[MCZ]/)
    .filter(Boolean)
    .map(numbers => numbers.split(' ').map(Number))
  const corners = [start, ...curves.map(curve => curve.slice(4))].slice(0, -1)
  const seen = (from: number[], [x, y]: number[]) => [from[0] - x, from[1] - y]
  return {
    v: corners,
    o: corners.map((corner, i) => seen(curves[i].slice(0, 2), corner)),
    i: corners.map((corner, i) => seen(curves.at(i - 1)!.slice(2, 4), corner)),
    c: true,
  }
}
const glyphs: AnimationDocument['chars'] = Object.entries(digits).map(([ch, [w, path]]) => ({
  ch,
  size,
  style,
  w,
  fFamily: family,
  data: {
    shapes: [{ ty: 'gr', nm: ch, it: [{ ty: 'sh', nm: ch, ks: { a: 0, k: outline(path) } }] }],
  },
}))

const { frameRate: second, frames } = catalogue.counterNumbers
/** Each digit stands for a second; the last one stays. */
const countdown = ['1', '2', '3', '4', '5'].map((digit): LayerTable => {
  const start = (5 - Number(digit)) * second
  return {
    name: digit,
    text: { t: digit, f: family, s: size, fc: [1, 1, 1], j: 2, tr: 50, lh: 180, ls: 0 },
    joint: [0, -34],
    place: [165, 192.194],
    frames: [start, digit === '1' ? frames + 1 : start + second],
  }
})

export default {
  counterNumbers: () => ({
    ...animation('countdown', catalogue.counterNumbers, countdown),
    fonts: { list: [{ fName: family, fFamily: family, fStyle: style, ascent: 68.97 }] },
    chars: glyphs,
  }),
} satisfies Documents
