// What the phone shows of the game before it starts: icon, splash picture, the browser's tab.
import { at, box, down, fill, type Picture, spot } from '../kit/paint.ts'
import type { Family } from '../workshop/family.ts'
import { emblem, litSign, silhouette } from './animationLogo.ts'

const ICON = 1024
/** The emblem's round window lies around (260, 232) and is 414 wide; `share` is its part of the icon's width. */
const framed = (share: number, drawing = emblem()) => {
  const scale = (ICON * share) / 414
  return at(ICON / 2 - 260 * scale, ICON / 2 - 232 * scale, drawing, scale)
}
const ground = () =>
  fill(box(0, 0, ICON, ICON), down('#3a56c8', '#22337c@0.5', '#131d50')) +
  Array.from({ length: 16 }, (_, i) =>
    at(ICON / 2, ICON / 2, fill('M0 0L900 -62L900 62Z', '#6f8cff', 'opacity="0.22"'), 1, i * 22.5),
  ).join('') +
  spot(ICON / 2, ICON / 2, ICON * 0.62, ICON * 0.62, '#7f9cff', 0.8)

const square = (body: string, size = ICON): Picture => ({
  width: size,
  height: size,
  body: at(0, 0, body, size / ICON),
})

export default {
  app: {
    icon: () => square(ground() + framed(0.9)),
    // Some phones cut a circle out of the icon: the reel has to lie inside.
    iconRound: () => square(ground() + framed(0.78)),
    // Others cut the icon's shape out of two layers and keep only the middle two thirds for sure.
    iconForeground: () => square(framed(0.52)),
    iconBackground: () => square(ground()),
    iconMonochrome: () => square(framed(0.52, silhouette())),
    iconNotification: () => square(framed(0.86, silhouette()), 96),
    favicon: () => square(framed(0.98), 96),
    splash: () => ({ width: 1040, height: 1400, body: at(0, 0, litSign(), 2) }),
  },
} satisfies Family
