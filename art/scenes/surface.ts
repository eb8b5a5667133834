// What things are made of: rough stone, worn wood, plaster, old film. The textures are coarse, so that photographs of them stay small.
import { define } from '../kit/paint.ts'
import { dice, H, line, many, oval, radial, rect, W } from './kit.ts'

export type Blend = 'multiply' | 'screen' | 'overlay' | 'soft-light' | 'hard-light' | 'color-dodge' | 'color'
/** Lays `body` over everything drawn before it: `multiply` tints and darkens, `screen` adds light, `color` paints on grey. */
export const blend = (mode: Blend, a: number, ...body: string[]) =>
  `<g style="mix-blend-mode:${mode}" opacity="${a}">${body.join('')}</g>`

/**
 * Gives `body` a bumpy surface. `grain` is the size of a bump in pixels (two numbers: wide and high, for fibres and layers),
 * `height` how strongly it shows, `from` the direction of the light in degrees: 0 from the right, 90 from below, 225 from the upper left.
 */
export const rough = (
  o: { grain: number | [number, number]; height?: number; from?: number; seed?: number; fine?: number },
  ...body: string[]
) => {
  const [gx, gy] = Array.isArray(o.grain) ? o.grain : [o.grain, o.grain]
  return `<g filter="${define(
    `<filter x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${(1 / gx).toFixed(5)} ${(1 / gy).toFixed(5)}" numOctaves="${o.fine ?? 3}" seed="${o.seed ?? 1}"/>` +
      `<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>` +
      `<feDiffuseLighting surfaceScale="${((o.height ?? 1) * 9).toFixed(1)}" diffuseConstant=".72" lighting-color="#ffffff" result="bumps"><feDistantLight azimuth="${o.from ?? 235}" elevation="44"/></feDiffuseLighting>` +
      `<feBlend in="bumps" in2="SourceGraphic" mode="hard-light"/><feComposite in2="SourceAlpha" operator="in"/></filter>`,
  )}">${body.join('')}</g>`
}

/**
 * Lets `body` show only in drifting patches, as mist, cloud, smoke or foam. `grain` as in `rough`; `cover` says how much of it
 * shows (0 to 1), `edge` how hard the patches end.
 */
export const patchy = (
  o: { grain: number | [number, number]; cover?: number; edge?: number; seed?: number; fine?: number },
  ...body: string[]
) => {
  const [gx, gy] = Array.isArray(o.grain) ? o.grain : [o.grain, o.grain],
    k = o.edge ?? 4
  return `<g filter="${define(
    `<filter x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${(1 / gx).toFixed(5)} ${(1 / gy).toFixed(5)}" numOctaves="${o.fine ?? 4}" seed="${o.seed ?? 1}"/>` +
      `<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 ${k} 0 0 0 ${(0.5 - k * (0.72 - (o.cover ?? 0.5) * 0.44)).toFixed(2)}" result="patches"/>` +
      `<feComposite in="SourceGraphic" in2="patches" operator="in"/></filter>`,
  )}">${body.join('')}</g>`
}

/** Bends `body` to and fro, as trembling air or moving water does: by up to `sway` pixels in waves of the size `grain`. */
export const wavy = (
  o: { grain: number | [number, number]; sway: number; seed?: number },
  ...body: string[]
) => {
  const [gx, gy] = Array.isArray(o.grain) ? o.grain : [o.grain, o.grain]
  return `<g filter="${define(
    `<filter x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${(1 / gx).toFixed(5)} ${(1 / gy).toFixed(5)}" numOctaves="1" seed="${o.seed ?? 1}" result="waves"/>` +
      `<feDisplacementMap in="SourceGraphic" in2="waves" scale="${o.sway * 3}" xChannelSelector="R" yChannelSelector="G"/><feGaussianBlur stdDeviation=".7"/></filter>`,
  )}">${body.join('')}</g>`
}

/** Hair, scratches and dust on an old print, and the dark round corners of its projector. `a` is how worn it is. */
export function worn(seed: number, a = 0.5, color = '#fff6e0'): string {
  const r = dice(seed)
  return (
    many(5, () => {
      const x = r() * W,
        y = r() < 0.5 ? 0 : r() * H * 0.6
      return line(
        `M${x} ${y}Q${x + r() * 5 - 2} ${y + H * 0.3} ${x + r() * 4} ${y + H * (0.3 + r() * 0.7)}`,
        color,
        0.5 + r() * 0.8,
        `opacity="${(a * (0.3 + r() * 0.4)).toFixed(2)}"`,
      )
    }) +
    many(34, () => {
      const s = 0.7 + r() ** 4 * 3
      return oval(r() * W, r() * H, s, s * (0.5 + r()), r() < 0.6 ? color : '#0a0810', `opacity="${a}"`)
    }) +
    many(3, () => {
      const [x, y, b] = [r() * W, r() * H, r() * 40 - 20]
      return line(`M${x} ${y}q${b} 6 ${b * 0.6} 22t${-b} 14`, '#0a0810', 0.9, `opacity="${a}"`)
    }) +
    rect(
      0,
      0,
      W,
      H,
      radial(W / 2, H / 2, W * 0.6, [0.62, '#060408', 0], [0.9, '#060408', 0.62], [1, '#060408', 0.9]),
    )
  )
}

/** Covers `body` with fur: strands as long as `length` stand out from its edge and shade it within. */
export const furry = (o: { length: number; seed?: number; height?: number }, ...body: string[]) => {
  const fine = Math.max(2.4, o.length * 0.2)
  return `<g filter="${define(
    `<filter x="-6%" y="-6%" width="112%" height="112%" color-interpolation-filters="sRGB">` +
      `<feTurbulence type="fractalNoise" baseFrequency="${(1 / fine).toFixed(4)} ${(1 / (o.length * 2.4)).toFixed(4)}" numOctaves="2" seed="${o.seed ?? 1}" result="hair"/>` +
      `<feDisplacementMap in="SourceGraphic" in2="hair" scale="${(o.length * 1.5).toFixed(1)}" xChannelSelector="R" yChannelSelector="G" result="shaggy"/>` +
      `<feColorMatrix in="hair" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>` +
      `<feDiffuseLighting surfaceScale="${((o.height ?? 1) * 3.4).toFixed(1)}" diffuseConstant=".72" lighting-color="#ffffff" result="bumps"><feDistantLight azimuth="300" elevation="44"/></feDiffuseLighting>` +
      `<feBlend in="bumps" in2="shaggy" mode="hard-light"/><feComposite in2="shaggy" operator="in"/></filter>`,
  )}">${body.join('')}</g>`
}

/**
 * Cuts `body` in copper: lines `gap` pixels apart swell where it is dark and bend round its edges. Not for groups that are scaled:
 * the lines are measured in the picture.
 */
export const etched = (
  o: { gap: number; bend?: number; round?: number; ink?: string },
  ...body: string[]
) => {
  const { gap, bend = gap * 7, ink = '#3c2430' } = o,
    strip = (h: number) => `x="0" y="0" width="${W}" height="${h}"`
  return `<g filter="${define(
    `<filter filterUnits="userSpaceOnUse" x="0" y="-4" width="${W}" height="${H + 8}" color-interpolation-filters="sRGB">` +
      `<feFlood ${strip(gap / 2)} flood-color="#000000" result="bar"/><feFlood ${strip(gap)} flood-opacity="0" result="room"/>` +
      `<feMerge ${strip(gap)}><feMergeNode in="room"/><feMergeNode in="bar"/></feMerge><feTile/><feGaussianBlur stdDeviation="0 ${(gap * 0.22).toFixed(2)}" result="bars"/>` +
      `<feGaussianBlur in="SourceAlpha" stdDeviation="${o.round ?? 16}"/><feColorMatrix values="0 0 0 1 0 0 0 0 1 0 0 0 0 1 0 0 0 0 0 1" result="slope"/>` +
      `<feDisplacementMap in="bars" in2="slope" scale="${bend}" xChannelSelector="R" yChannelSelector="G" result="lines"/>` +
      `<feColorMatrix in="SourceGraphic" values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 -.3 -.59 -.11 1 0" result="tone"/>` +
      `<feComposite in="tone" in2="lines" operator="arithmetic" k2="3.6" k3="4" k4="-3.9" result="mark"/>` +
      `<feFlood flood-color="${ink}"/><feComposite in2="mark" operator="in"/><feComposite in2="SourceAlpha" operator="in" result="cut"/>` +
      `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="cut"/></feMerge></filter>`,
  )}">${body.join('')}</g>`
}
/** Cut out with scissors and laid on the picture: `body` gets an edge of paper and throws a small shadow. */
export const cutout = (edge: number, paper: string, ...body: string[]) =>
  `<g filter="${define(
    `<filter x="-6%" y="-6%" width="112%" height="112%" color-interpolation-filters="sRGB"><feMorphology in="SourceAlpha" operator="dilate" radius="${edge}" result="fat"/>` +
      `<feGaussianBlur in="fat" stdDeviation="${edge}"/><feOffset dx="${edge * 1.6}" dy="${edge * 2.2}"/><feColorMatrix values="0 0 0 0 .12 0 0 0 0 .07 0 0 0 0 .16 0 0 0 .5 0" result="shadow"/>` +
      `<feFlood flood-color="${paper}"/><feComposite in2="fat" operator="in" result="border"/>` +
      `<feMerge><feMergeNode in="shadow"/><feMergeNode in="border"/><feMergeNode in="SourceGraphic"/></feMerge></filter>`,
  )}">${body.join('')}</g>`

/** Turns `body` into polished metal: its shades become bright and dark bands between two colours, as if a landscape were mirrored in it. */
export const chrome = (shade: string, bright: string, ...body: string[]) => {
  const bands = [0, 0.1, 0.75, 0.2, 0.55, 1, 0.8, 1],
    table = (i: number) => {
      const [a, b] = [shade, bright].map(c => parseInt(c.slice(i, i + 2), 16) / 255) as [number, number]
      return bands.map(t => (a + (b - a) * t).toFixed(3)).join(' ')
    }
  return `<g filter="${define(
    `<filter x="-4%" y="-4%" width="108%" height="108%" color-interpolation-filters="sRGB"><feColorMatrix values=".3 .59 .11 0 0 .3 .59 .11 0 0 .3 .59 .11 0 0 0 0 0 1 0"/>` +
      `<feComponentTransfer><feFuncR type="table" tableValues="${table(1)}"/><feFuncG type="table" tableValues="${table(3)}"/><feFuncB type="table" tableValues="${table(5)}"/></feComponentTransfer></filter>`,
  )}">${body.join('')}</g>`
}
