import type { Picture } from '../kit/paint.ts'

/**
 * A family of pictures, the default export of a module in `families/`. Nothing is drawn when the module loads: the
 * workshop calls a drawing only when its file is missing or out of date.
 */
export type Family = {
  /** Pictures for the screens by their key in the image map, in points; written at two pixels a point. */
  images?: Record<string, () => Picture>
  /** The same for pictures that are nowhere see-through: written as photographs, which take a quarter of the room. */
  photos?: Record<string, () => Picture>
  /** Genre icons by the genre's alias, in points. */
  genres?: Record<string, () => Picture>
  /** Pictures of animation documents by file name without ending, in the exact pixels of their document. */
  animations?: Record<string, () => Picture>
  /** Pictures that the phone shows outside the game (icon, splash), by file name without ending, in exact pixels. */
  app?: Record<string, () => Picture>
}

/**
 * Files of any other kind, such as sounds, by their path in `App/`: the default export of a module in a folder `files/`
 * of any folder here, for example `sounds/files/tap.ts`. The workshop makes them like pictures: on all cores, and only
 * when the module or something that it imports has changed.
 */
export type Files = Record<string, () => Uint8Array | Promise<Uint8Array>>
