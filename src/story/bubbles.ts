import type { ImageKey } from '../resources/imageKeys'

type Shape = {
  face: ImageKey
  width: number
  height: number
  fontSize: number
  /** Rows that the words may take. */
  lines: number
  /** Room around the words: at the top, at the sides, and at the bottom, where the tail hangs. */
  margins: readonly [top: number, side: number, bottom: number]
}

/** All measures here are points of a window 390 wide. */
const shapes = {
  strip: { face: 'smallPhrase', width: 390, height: 64, fontSize: 21, lines: 2, margins: [6, 14, 7] },
  plate: { face: 'largePhrase', width: 390, height: 104, fontSize: 24, lines: 3, margins: [6, 16, 10] },
  small: {
    face: 'smallRoundedPhrase',
    width: 140,
    height: 124,
    fontSize: 23,
    lines: 2,
    margins: [8, 12, 30],
  },
  medium: {
    face: 'mediumRoundedPhrase',
    width: 174.5,
    height: 149,
    fontSize: 21,
    lines: 4,
    margins: [10, 14, 34],
  },
  mediumFromLeft: {
    face: 'leftMediumPhrase',
    width: 174.5,
    height: 149,
    fontSize: 23,
    lines: 4,
    margins: [10, 14, 34],
  },
  large: {
    face: 'largeRoundedPhrase',
    width: 208.5,
    height: 157,
    fontSize: 20,
    lines: 4,
    margins: [12, 16, 34],
  },
  thought: {
    face: 'smallPhraseWithDot',
    width: 97.5,
    height: 115.5,
    fontSize: 23,
    lines: 1,
    margins: [8, 10, 34],
  },
  circle: {
    face: 'mediumCirclePhrase',
    width: 133.5,
    height: 137.5,
    fontSize: 23,
    lines: 2,
    margins: [10, 12, 28],
  },
  lightning: {
    face: 'bigLightningPhrase',
    width: 230,
    height: 235,
    fontSize: 20,
    lines: 5,
    margins: [24, 34, 66],
  },
  rectangle: {
    face: 'rectangleBigPhrase',
    width: 271,
    height: 128,
    fontSize: 20,
    lines: 3,
    margins: [8, 16, 26],
  },
} as const satisfies Record<string, Shape>

type Place = {
  shape: keyof typeof shapes
  left?: number
  right?: number
  /** Its upper edge, below the top of the window. */
  top?: number
  /** The same on the picture, which is 845 high and of which low windows show only the middle. */
  on?: number
  /** Where the arrow of a plate stands, and whether it points up. */
  arrow?: { at: number; isUp?: boolean }
}

/** By who speaks, or by where it stands. */
const places = {
  comeIn: { shape: 'small', on: 150, left: 73 },
  sorry: { shape: 'large', top: 5, left: 65 },
  letter: { shape: 'medium', top: 15, left: 15 },
  fromWhom: { shape: 'mediumFromLeft', on: 560, left: 20 },
  thought: { shape: 'thought', on: 100, left: 195 },
  worry: { shape: 'circle', on: 100, left: 70 },
  cry: { shape: 'lightning', on: 80, right: 40 },
  fromWhomAgain: { shape: 'small', top: 10, left: 40 },
  order: { shape: 'rectangle', top: 40, right: 38 },
  phone: { shape: 'lightning', top: 30, right: -6 },
  shortAbove: { shape: 'strip', top: 10, arrow: { at: 270 } },
  above: { shape: 'plate', top: 10, arrow: { at: 100 } },
  aboveRight: { shape: 'plate', top: 10, arrow: { at: 280 } },
  below: { shape: 'plate', on: 462, arrow: { at: 60, isUp: true } },
  // Between the boss, who stands higher, and somebody in front.
  fromBehind: { shape: 'plate', on: 205, arrow: { at: 60, isUp: true } },
  fromFront: { shape: 'plate', on: 205, arrow: { at: 234 } },
  // From near: only a mouth and a hand can be seen of them.
  fromHand: { shape: 'plate', on: 255, arrow: { at: 40 } },
  fromMouth: { shape: 'plate', on: 255, arrow: { at: 187, isUp: true } },
} as const satisfies Record<string, Place>

export type BubbleName = keyof typeof places

export const bubbleOf = (name: BubbleName): { shape: Shape; place: Place } => ({
  shape: shapes[places[name].shape],
  place: places[name],
})
