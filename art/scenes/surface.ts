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
