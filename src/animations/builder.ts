// Animation documents in the Lottie format, written as short tables. Times are frames, places are canvas pixels from
// the top left corner, turns are degrees clockwise, scale and opacity are percent.
import type { AnimationInfo } from './catalogue'
import { type PictureName, pictureFrame } from './pictures'

export type AnimationDocument = {
  v: string
  fr: number
  ip: number
  op: number
  w: number
  h: number
  nm: string
  ddd: 0
  assets: Asset[]
  layers: Layer[]
  markers: []
}
/** A picture is a file of the game's animation folder, found by its name `p` alone. */
type PictureAsset = { id: string; w: number; h: number; u: ''; p: string; e: 0 }
type SceneAsset = { id: string; layers: Layer[] }
type Asset = PictureAsset | SceneAsset

type Curve = { x: number | number[]; y: number | number[] }
type Key = { t: number; s: number[]; o?: Curve; i?: Curve; h?: 1 }
type Property = { a: 0; k: number | number[] } | { a: 1; k: Key[] }
export type Layer = {
  ty: 0 | 2 | 3
  ind: number
  nm: string
  refId?: string
  parent?: number
  ddd: 0
  sr: 1
  ks: { o: Property; r: Property; p: Property; a: Property; s: Property }
  ao: 0
  w?: number
  h?: number
  ip: number
  op: number
  st: number
  bm: 0
  /** Serves as the matte of the layer below it. */
  td?: 1
  tt?: 1
}

/** How a value leaves its key: `hold` keeps it until the next key, `out` starts fast, `in` ends fast. */
export type Ease = 'even' | 'soft' | 'in' | 'out' | 'spring' | 'hold'
const curves: Record<Exclude<Ease, 'hold'>, [number, number, number, number]> = {
  even: [0.167, 0.167, 0.833, 0.833],
  soft: [0.42, 0, 0.58, 1],
  in: [0.5, 0, 0.9, 0.6],
  out: [0.1, 0.5, 0.4, 1],
  spring: [0.3, 0.9, 0.45, 1.35],
}

type Keys<Value> = readonly (readonly [frame: number, value: Value, ease?: Ease])[]
export type Track<Value> = Value | Keys<Value>
type Pair = readonly [number, number]

export type LayerTable = {
  name: string
  /** A layer without picture or scene is not drawn; it carries others. */
  picture?: PictureName
  scene?: readonly [id: string, width: number, height: number]
  /** The name of the layer whose moves this one follows. */
  parent?: string
  /** Unless given, a picture stands where it was cut from the canvas. */
  place?: Track<Pair>
  turn?: Track<number>
  scale?: Track<number | Pair>
  opacity?: Track<number>
  /** The point that stands on `place` and about which the layer turns; the middle unless given. */
  joint?: Pair
  /** First frame and the frame after the last; the whole document unless given. */
  frames?: Pair
  /** Shows only where the named layer is opaque; that layer itself is not drawn. */
  matte?: string
}

const isKeys = <Value>(track: Track<Value>): track is Keys<Value> =>
  Array.isArray(track) && Array.isArray(track[0])

function property<Value>(track: Track<Value>, numbers: (value: Value) => number[]): Property {
  if (!isKeys(track)) {
    const value = numbers(track as Value)
    return { a: 0, k: value.length === 1 ? value[0] : value }
  }
  if (track.length === 1) return property(track[0][1], numbers)
  return {
    a: 1,
    k: track.map(([t, value, ease = 'even'], index) => {
      const s = numbers(value)
      if (index === track.length - 1) return { t, s }
      if (ease === 'hold') return { t, s, h: 1 }
      const [ox, oy, ix, iy] = curves[ease]
      return { t, s, o: { x: ox, y: oy }, i: { x: ix, y: iy } }
    }),
  }
}

const flat = ([x, y]: Pair) => [x, y, 0]
const both = (scale: number | Pair) => (typeof scale === 'number' ? [scale, scale, 100] : [...scale, 100])

/** Layers run from front to back. A layer outlives the document by a frame: players drop what ends with it. */
function layers(table: LayerTable[], end: number, assets: Map<string, Asset>): Layer[] {
  const number = (name: string) => {
    const index = table.findIndex(row => row.name === name)
    if (index < 0) throw new Error(`no layer "${name}"`)
    return index + 1
  }
  return table.map((row, index) => {
    const source = row.picture ?? row.scene?.[0]
    const [width, height, left = 0, top = 0] = row.picture
      ? pictureFrame(row.picture)
      : [row.scene?.[1] ?? 0, row.scene?.[2] ?? 0]
    const joint = row.joint ?? ([width / 2, height / 2] as const)
    const [first, after] = row.frames ?? [0, end + 1]
    if (row.picture)
      assets.set(row.picture, { id: row.picture, w: width, h: height, u: '', p: `${row.picture}.png`, e: 0 })
    const layer: Layer = {
      ddd: 0,
      ind: index + 1,
      ty: row.picture ? 2 : row.scene ? 0 : 3,
      nm: row.name,
      ...(source && { refId: source }),
      ...(row.scene && { w: width, h: height }),
      ...(row.parent && { parent: number(row.parent) }),
      ...(row.matte && { tt: 1 as const }),
      ...(table.some(other => other.matte === row.name) && { td: 1 as const }),
      sr: 1,
      ks: {
        o: property(row.opacity ?? 100, value => [value]),
        r: property(row.turn ?? 0, value => [value]),
        p: property<Pair>(row.place ?? [left + joint[0], top + joint[1]], flat),
        a: property<Pair>(joint, flat),
        s: property<number | Pair>(row.scale ?? 100, both),
      },
      ao: 0,
      ip: first,
      op: after,
      st: 0,
      bm: 0,
    }
    if (row.matte && table[index - 1]?.name !== row.matte)
      throw new Error(`"${row.name}" must stand right below its matte`)
    return layer
  })
}

/** A document from its layers, front to back; `scenes` are groups of layers that a layer shows as one. */
export function animation(
  name: string,
  { width, height, frameRate, frames, version }: AnimationInfo,
  table: LayerTable[],
  scenes: Record<string, LayerTable[]> = {},
): AnimationDocument {
  const assets = new Map<string, Asset>()
  for (const [id, rows] of Object.entries(scenes))
    assets.set(id, { id, layers: layers(rows, frames, assets) })
  const shown = layers(table, frames, assets)
  return {
    v: version,
    fr: frameRate,
    ip: 0,
    op: frames,
    w: width,
    h: height,
    nm: name,
    ddd: 0,
    assets: [...assets.values()],
    layers: shown,
    markers: [],
  }
}
