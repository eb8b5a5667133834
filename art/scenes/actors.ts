// People near enough to have clothes, hair and hands. One unit is a hundredth of the figure's height; props and hats are
// drawn in the same unit.
import { define } from '../kit/paint.ts'
import { dark, group, line, mix, oval, type Pose, type Pt, ribbon, shape, soft } from './kit.ts'

/** Where the light comes from (a direction of length 1 in the picture, however the figure is turned or flipped: [-1, 0] is left,
 * [0, -1] above) and how it colours edges. */
export interface Lamp {
  from: [number, number]
  rim: string
  shade?: string
  /** How strong edge and shade are, 0 to 1. */
  edge?: number
  depth?: number
  /** Width of the edge on a figure; people seen very near want a finer one than 1. */
  fine?: number
}
/** Gives whatever is drawn a bright edge towards the lamp and a soft shade away from it; `size` is the edge's width. */
export const lit = (lamp: Lamp, size: number, ...body: string[]) => {
  const [x, y] = lamp.from
  const moved = (k: number, name: string) =>
    `<feOffset in="SourceAlpha" dx="${(x * size * k).toFixed(2)}" dy="${(y * size * k).toFixed(2)}" result="${name}"/>`
  const paint = (color: string, a: number, without: string, name: string) =>
    `<feFlood flood-color="${color}" flood-opacity="${a}"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="${without}" operator="out" result="${name}"/>`
  return `<g filter="${define(
    `<filter x="-4%" y="-4%" width="108%" height="108%" color-interpolation-filters="sRGB">${moved(3, 'far')}<feGaussianBlur in="far" stdDeviation="${(size * 1.7).toFixed(2)}" result="soft"/>${paint(lamp.shade ?? '#1b1a45', lamp.depth ?? 0.5, 'soft', 'shade')}${moved(-1, 'near')}${paint(lamp.rim, lamp.edge ?? 0.85, 'near', 'rim')}<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge></filter>`,
  )}">${body.join('')}</g>`
}

/** Angles as in `Pose`; the last two shorten the upper and the lower part when they point towards us or away. */
export type Limb = [number, number, number?, number?]
export interface Act {
  lean?: number
  /** Turns the head; positive looks down when seen from the side. */
  nod?: number
  /** Soles stay flat on the ground, however the shins lean. */
  flat?: boolean
  arms: [Limb, Limb]
  legs: [Limb, Limb]
}

/** An act in one line: lean, then far (left) arm, near (right) arm, far leg, near leg. */
export const pose = (lean: number, a: Limb, b: Limb, c: Limb, d: Limb, nod = 0): Act => ({
  lean,
  nod,
  arms: [a, b],
  legs: [c, d],
})

export type Hair = 'short' | 'long' | 'bob' | 'bun' | 'tail' | 'curls' | 'bald'
export interface Look {
  /** `side` looks towards the right edge. */
  view?: 'front' | 'side' | 'back'
  flip?: boolean
  lamp: Lamp
  skin?: string
  hair?: string
  style?: Hair
  /** Face: eyes and mouth; -1 to 1 turns a head seen from the front. */
  mood?: 'calm' | 'smile' | 'shock' | 'none'
  turn?: number
  top: string
  /** `pushed` ends below the elbow. */
  sleeves?: 'long' | 'short' | 'pushed'
  legs: string
  shoes?: string
  /** Bare shins below shorts or a skirt. */
  bare?: boolean
  /** Colour of high boots. */
  boots?: string
  /** Coat tails or skirt below the hips: colour, length, half the width of the hem, and how far the wind lifts it. */
  skirt?: [color: string, length: number, spread?: number, wind?: number]
  bulk?: number
  /** Size of the head: about 1.3 for a child. */
  head?: number
  /** Width of the waist, 1 for straight. */
  waist?: number
  /** A head of your own in place of the plain one, such as `face` of faces.ts. */
  face?: string
  /** Drawn round the middle of the head, on the chest (from the neck down), behind the body, and in the two hands. */
  hat?: string
  chest?: string
  behind?: string
  hold?: [string?, string?]
  /** Arms that disappear behind the body. */
  hidden?: [boolean, boolean]
  /** Stand on the feet (default) or hang from the hips. */
  on?: 'feet' | 'hips'
  /** Leaves out the legs of somebody seen so near that they lie outside the picture: nothing can be lit there. */
  bust?: boolean
}

export const rad = (a: number) => (a * Math.PI) / 180
/** The point that lies `l` from another, in a direction as in `Pose`. */
export const go = ([x, y]: Pt, a: number, l: number): Pt => [
  x + Math.sin(rad(a)) * l,
  y + Math.cos(rad(a)) * l,
]
/** The point between two others; `t` is its part of the way. */
export const half = (a: Pt, b: Pt, t = 0.5): Pt => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]
export const place = ([x, y]: Pt, ...body: string[]) =>
  group(`translate(${x.toFixed(2)} ${y.toFixed(2)})`, ...body)

/** A figure of height `h` with its feet (or hips) at x, y. */
export function actor(x: number, y: number, h: number, act: Act | Pose, look: Look): string {
  const side = look.view === 'side',
    b = look.bulk ?? 1,
    skin = look.skin ?? '#e8b088',
    lean = act.lean ?? 0,
    { nod = 0, flat } = act as Act,
    k = h / 100,
    { lamp } = look
  const glaze = (...body: string[]) => lit({ ...lamp, edge: (lamp.edge ?? 0.85) * 0.2 }, 0.8, ...body)
  const hip: Pt = [0, 0],
    neck = go(hip, 180 - lean, 32),
    head = go(neck, 180 - lean * 0.5 - nod * 0.4, 10.5)

  // ---- legs ----
  const leg = (limb: Limb, i: number) => {
    const [a, c, near = 1, low = 1] = limb,
      from: Pt = side ? [i ? 0.6 : -0.6, -1] : [(i ? 3.6 : -3.6) * b, -1],
      knee = go(from, a, 24 * near),
      ankle = go(knee, c, 22 * low)
    return { a, c, from, knee, ankle }
  }
  const legs = (act.legs as Limb[]).map(leg),
    tiptoe = (c: number) =>
      side && !flat ? Math.max(3 * Math.cos(rad(c)), 8 * Math.sin(rad(-c * 0.85)) + 3) : 3,
    ground = look.on === 'hips' ? 0 : Math.max(...legs.map(l => l.ankle[1] + tiptoe(l.c)))
  const drawLeg = ({ c, from, knee, ankle }: ReturnType<typeof leg>, i: number) => {
    const cloth = side && !i ? dark(look.legs, 0.22) : look.legs,
      whole = [from, half(from, knee), knee, half(knee, ankle), ankle],
      shoe = look.shoes ?? '#3a2a34'
    const foot = side
      ? group(
          `translate(${ankle[0].toFixed(1)} ${ankle[1].toFixed(1)}) rotate(${flat ? 0 : (-c * 0.85).toFixed(1)})`,
          shape(soft('-2.4,-2 2,-2.4 5,0 8.4,1.4 8.2,3! -2.4,3! -3,1'), shoe),
        )
      : place(
          ankle,
          shape(
            soft(i ? '-2,-2 2,-2 3.4,1 4.4,2.8 1,3.2 -2,2.6' : '2,-2 -2,-2 -3.4,1 -4.4,2.8 -1,3.2 2,2.6'),
            shoe,
          ),
        )
    return glaze(
      foot,
      look.bare
        ? shape(
            ribbon(
              whole,
              [7, 6.5, 5, 5.4, 3.2].map(w => w * b),
              14,
              true,
            ),
            skin,
          ) + shape(ribbon([from, half(from, knee), knee], [9.5 * b, 9 * b, 8 * b], 8, true), cloth)
        : shape(
            ribbon(
              whole,
              [9.4, 8.4, 6.6, 6.2, 4.8].map(w => w * b),
              14,
              true,
            ),
            cloth,
          ),
      look.boots
        ? shape(
            ribbon(
              [half(knee, half(knee, ankle)), half(knee, ankle), ankle],
              [8.2, 7.6, 6.2].map(w => w * b),
              8,
            ),
            side && !i ? dark(look.boots, 0.22) : look.boots,
          )
        : '',
    )
  }

  // ---- arms ----
  const drawArm = (limb: Limb, i: number) => {
    const [a, c, near = 1, low = 1] = limb,
      s = i ? 1 : -1,
      shoulder: Pt = side ? [neck[0] + s * 0.5, neck[1] + 4.4] : [neck[0] + s * 6.6 * b, neck[1] + 4.4],
      elbow = go(shoulder, a, 15.5 * near),
      wrist = go(elbow, c, 13.5 * low),
      cloth = side && !i ? dark(look.top, 0.22) : look.top,
      whole = [shoulder, half(shoulder, elbow), elbow, half(elbow, wrist), wrist],
      palm = go(wrist, c, 2.4)
    const hand = group(
      `translate(${wrist[0].toFixed(2)} ${wrist[1].toFixed(2)}) rotate(${(-c).toFixed(1)})`,
      shape(soft('-1.5,-1 1.5,-1 2,2 1.6,5 0,5.8 -1.6,4.6 -1.8,2'), skin),
      shape(soft(i ? '-1.2,0 -2.8,2 -2.4,3.6 -1,2.6' : '1.2,0 2.8,2 2.4,3.6 1,2.6'), skin),
    )
    return (
      (look.hold?.[i] ? place(palm, look.hold[i]!) : '') + // the fingers close round it
      glaze(
        hand,
        look.sleeves === 'short' || look.sleeves === 'pushed'
          ? shape(ribbon(whole, [5, 4.6, 3.9, 3.7, 2.6], 12, true), skin) +
              shape(
                look.sleeves === 'short'
                  ? ribbon([shoulder, half(shoulder, elbow)], [6.6 * b, 6.4 * b], 6, true)
                  : ribbon(
                      [shoulder, half(shoulder, elbow), elbow, half(elbow, half(elbow, wrist))],
                      [6.6, 6.2, 6, 6.4].map(w => w * b),
                      10,
                      true,
                    ),
                cloth,
              )
          : shape(
              ribbon(
                whole,
                [6.4, 6, 5.2, 5, 4.2].map(w => w * b),
                14,
                true,
              ),
              cloth,
            ),
        oval(shoulder[0], shoulder[1], 3.2 * b, 3.2 * b, cloth),
      )
    )
  }

  // ---- body ----
  const w = look.waist ?? 1
  const torso = group(
    `translate(${neck[0].toFixed(2)} ${neck[1].toFixed(2)}) rotate(${lean}) scale(${b} 1)`,
    shape(
      soft(
        side
          ? `-2.6,-1 2.4,-1 5,4 6,10 ${5.4 * w},21 5.6,33! -5.8,33! ${-5 * w},24 ${-4.6 * w},16 -5.6,8 -4.6,2`
          : `-3,-1.4 3,-1.4 7.4,1.4 8,7 ${6.8 * w},16 ${6.4 * w},24 7.6,33! -7.6,33! ${-6.4 * w},24 ${-6.8 * w},16 -8,7 -7.4,1.4`,
      ),
      look.top,
    ),
  )
  const [hem, length, spread = 9, wind = 0] = look.skirt ?? ['', 0]
  const skirt = look.skirt
    ? shape(
        soft(
          `${-5.6 * b},-12 ${5.6 * b},-12 ${7 * b},0 ${spread + wind},${length}! ${wind * 0.9},${length + 1.6} ${wind - spread},${length}! ${-7 * b},0`,
        ),
        hem,
      ) +
      line(
        `M${-2 * b} 0Q${-2 + wind * 0.3} ${length * 0.5} ${wind * 0.9 - spread * 0.4} ${length}M${3 * b} 2Q${3 + wind * 0.3} ${length * 0.5} ${wind * 0.9 + spread * 0.45} ${length}`,
        dark(hem, 0.4),
        0.5,
        'opacity=".6"',
      )
    : ''
  const body =
    glaze(torso, skirt) +
    (look.chest
      ? group(`translate(${neck[0].toFixed(2)} ${neck[1].toFixed(2)}) rotate(${lean})`, look.chest)
      : '')
  const throat = shape(
    ribbon([[neck[0], neck[1] + 2.5], head], [side ? 5 : 6, 4.6], 4),
    mix(skin, '#7a3f4a', 0.25),
  )
  const face = group(
    `translate(${head[0].toFixed(2)} ${head[1].toFixed(2)}) rotate(${(lean * 0.4 + nod).toFixed(1)}) scale(${look.head ?? 1})`,
    glaze(look.face ?? drawHead(look, skin)),
    look.hat ? glaze(look.hat) : '',
  )

  const arms = act.arms as Limb[],
    arm = (i: 0 | 1, back: boolean) =>
      (look.hidden?.[i] ?? (side && !i)) === back ? drawArm(arms[i]!, i) : ''
  return group(
    `translate(${x} ${y}) scale(${(look.flip ? -k : k).toFixed(4)} ${k.toFixed(4)}) translate(0 ${(-ground).toFixed(2)})`,
    lit(
      { ...lamp, depth: 0 },
      0.75 * (lamp.fine ?? 1),
      look.behind && look.view !== 'back' ? place(neck, look.behind) : '',
      arm(0, true),
      arm(1, true),
      look.bust ? '' : drawLeg(legs[0]!, 0) + drawLeg(legs[1]!, 1),
      throat,
      body,
      face,
      look.behind && look.view === 'back' ? place(neck, look.behind) : '',
      arm(0, false),
      arm(1, false),
    ),
  )
}

/** Head of 15 units around 0, 0. */
function drawHead(look: Look, skin: string): string {
  const hair = look.hair ?? '#4a2c28',
    style = look.style ?? 'short',
    ink = '#2a1626',
    cap = (d: string) => shape(soft(d), hair)
  if (look.view === 'back') {
    const skull = '-6,-1 -5,-6 0,-8.2 5,-6 6,-1 5,4 0,5.6 -5,4'
    return (
      shape(soft(skull), style === 'bald' ? skin : hair) +
      oval(-6, 0.6, 1, 1.6, skin) +
      oval(6, 0.6, 1, 1.6, skin) +
      (style === 'long' ? cap('-6.4,-2 0,-8.4 6.4,-2 7.4,6 6,14 0,15.4 -6,14 -7.4,6') : '') +
      (style === 'bob' || style === 'curls'
        ? cap('-6.6,-2 0,-8.6 6.6,-2 7.6,4 6,7.4 0,8 -6,7.4 -7.6,4')
        : '') +
      (style === 'bun' ? oval(0, -7.4, 3.6, 3.2, hair) : '') +
      (style === 'tail' ? cap('-1.6,-3 1.6,-3 2.4,5 1,13 -1,12 -2.4,5') : '')
    )
  }
  if (look.view === 'side')
    return (
      (style === 'long' ? cap('-2,-8 -7,-4 -8.6,4 -8,13 -3,14 0,6 1,-2') : '') +
      (style === 'tail' ? cap('-5,-4 -9,-3 -11,3 -10,10 -8.6,4 -6,0') : '') +
      (style === 'bun' ? oval(-7, -4.4, 3.4, 3.2, hair) : '') +
      shape(
        soft(
          '0,-7.6 4.4,-6 5.8,-2.6 5.6,-0.8 7.6,1.8 6.2,2.7 6.5,4 5.9,5 6,6.8 3.6,7.8 0,6.4 -4,5 -6.4,0 -5,-5.6',
        ),
        skin,
      ) +
      (look.mood === 'none'
        ? ''
        : oval(3.7, -0.2, 0.6, look.mood === 'shock' ? 1.3 : 0.85, ink) +
          line('M2.6-2.2L5-2.4', dark(hair, 0.2), 0.7) +
          (look.mood === 'shock'
            ? oval(5, 4.4, 0.9, 1.3, '#7a2436')
            : line(
                look.mood === 'smile' ? 'M6.2 3.9Q4.4 5.2 3.4 3.6' : 'M6.2 4.2L4.2 4.3',
                '#8a3a44',
                0.6,
              ))) +
      (style === 'bald'
        ? ''
        : cap(
            {
              short: '5,-4.6 4.4,-7.4 0,-9 -5.4,-7 -7.2,-1.6 -5.6,4 -3.4,4.4 -2.6,0.4 -0.6,0 -0.4,-3 2,-4.6',
              long: '5.2,-4.4 3.6,-8 -1,-9 -6,-6.6 -7.6,0 -7,8 -3.4,8 -1,2 -0.4,-2.6 2.6,-4.6',
              bob: '5.6,-3 4.4,-7.8 -1,-9.2 -6.4,-6.6 -8,0 -7,6.6 -1,6.8 1.4,4 0.8,-2 4,-3',
              bun: '5,-4.6 3.4,-7.8 -1,-9 -6,-6.6 -7.2,-1 -5.4,2.6 -2.6,1 -0.6,-3 2.4,-5',
              tail: '5,-4.6 3.4,-7.8 -1,-9 -6,-6.6 -7.2,-1 -5.4,2.6 -2.6,1 -0.6,-3 2.4,-5',
              curls: '6,-4 5.4,-8 1,-10.6 -4,-10 -8,-6.4 -9.4,-0.6 -7.6,5 -3.4,5.6 -1,1 0,-3 3,-4',
            }[style],
          )) +
      (style === 'bob' ? '' : oval(-1.6, 0.8, 1.1, 1.7, mix(skin, '#b5485a', 0.2)))
    )
  const t = (look.turn ?? 0) * 2.6
  return (
    (style === 'long' ? cap('-6.6,-3 0,-8.8 6.6,-3 7.8,6 7,13.6 0,11 -7,13.6 -7.8,6') : '') +
    (style === 'bob' ? cap('-6.8,-3 0,-9 6.8,-3 7.8,3 6.6,6.6 0,6 -6.6,6.6 -7.8,3') : '') +
    (style === 'curls' ? cap('-8,-1 -7.6,-7 -3,-10.6 3,-10.6 7.6,-7 8,-1 8.4,4 5,6 -5,6 -8.4,4') : '') +
    (style === 'bun' ? oval(0, -8.6, 3.4, 3, hair) : '') +
    oval(-5.9 + t * 0.2, 0.8, 1.1, 1.7, skin) +
    oval(5.9 + t * 0.2, 0.8, 1.1, 1.7, skin) +
    shape(soft('0,-7.8 4.6,-5.8 5.8,-0.6 5,4 2.2,7.4 -2.2,7.4 -5,4 -5.8,-0.6 -4.6,-5.8'), skin) +
    (look.mood === 'none'
      ? ''
      : [-1, 1]
          .map(
            s =>
              oval(
                t + s * 2.4,
                0,
                look.mood === 'shock' ? 0.8 : 0.65,
                look.mood === 'shock' ? 1.1 : 0.85,
                ink,
              ) +
              line(
                look.mood === 'smile'
                  ? `M${t + s * 1.5} -2.5Q${t + s * 2.7} -3.2 ${t + s * 3.7} -2.3`
                  : `M${t + s * 1.4} ${look.mood === 'shock' ? -3.1 : -2.3}L${t + s * 3.5} ${look.mood === 'shock' ? -2.6 : -2.5}`,
                dark(hair, 0.2),
                0.7,
              ),
          )
          .join('') +
        line(`M${t * 1.25} 0.6L${t * 1.4 + 0.5} 2.4L${t * 1.25 - 0.3} 2.6`, mix(skin, '#8a3a44', 0.5), 0.5) +
        (look.mood === 'shock'
          ? oval(t, 4.8, 1, 1.4, '#7a2436')
          : line(
              look.mood === 'smile'
                ? `M${t - 1.8} 4.1Q${t} 5.9 ${t + 1.8} 4.1`
                : `M${t - 1.3} 4.7L${t + 1.3} 4.6`,
              '#8a3a44',
              0.6,
            ))) +
    (style === 'bald'
      ? ''
      : cap(
          style === 'short'
            ? '-6,0.4 -6.6,-4 -4,-8.4 1,-9.4 5.4,-7.6 6.6,-3.4 6,0.4 5,-2.8 3,-4.8 -1,-4.4 -4,-5 -5.2,-2.6'
            : '-6.4,1.6 -6.8,-4 -4,-8.4 0,-9.4 4.4,-8.4 6.8,-4 6.4,1.6 5.2,-2 2,-5.6 -0.6,-6.4 -3.6,-4.4 -5.2,-1.6',
        ))
  )
}

// ---- hats, to be given as `hat`; they sit on the head of `actor` ----
export const hats = {
  /** A brim all round: felt, straw or leather. */
  brim: (color: string, band = dark(color, 0.5)) =>
    shape(soft('-5.8,-4.6 -5.4,-10.4 -2,-12 0,-11.2 2.4,-12 5.4,-10.2 5.8,-4.6'), color) +
    shape(soft('-5.9,-6.4 0,-5.6 5.9,-6.4 6,-4 0,-3.2 -6,-4'), band) +
    shape(soft('-11.4,-4.4 -5,-5 0,-4.4 5,-5 11.4,-4.4 6,-2.4 0,-2 -6,-2.4'), color),
}
/** A cloak for `behind`; from the side it hangs down the back, seen from behind it hides the body. */
export const cloak = (color: string, length = 60, wind = 0, view: 'side' | 'back' = 'side') =>
  view === 'side'
    ? shape(
        soft(
          `4,-1 -3,-2 -8,5 ${-12 - wind * 0.5},${length * 0.5} ${-15 - wind},${length}! ${-4 - wind * 0.7},${length + 1.5} ${3 - wind * 0.5},${length - 1}! 3,${length * 0.4}`,
        ),
        color,
      ) +
      line(
        `M-6 8Q${-9 - wind * 0.4} ${length * 0.5} ${-10 - wind * 0.9} ${length - 1}M-1 10Q${-2 - wind * 0.3} ${length * 0.5} ${-2 - wind * 0.6} ${length - 1}`,
        dark(color, 0.4),
        0.6,
        'opacity=".6"',
      )
    : shape(
        soft(
          `0,-3 -5,-1 -10,5 -12,${length * 0.5} ${-13 + wind},${length}! ${wind * 0.7},${length + 1.6} ${13 + wind},${length}! 12,${length * 0.5} 10,5 5,-1`,
        ),
        color,
      ) +
      line(
        `M-4 6Q-5 ${length * 0.5} ${-6 + wind} ${length}M4 6Q5 ${length * 0.5} ${6 + wind} ${length}M0 10L${wind * 0.8} ${length}`,
        dark(color, 0.4),
        0.6,
        'opacity=".6"',
      )
