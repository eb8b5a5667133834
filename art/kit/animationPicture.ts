import { type PictureName, pictureFrame } from '../../src/animations/pictures.ts'
import { at, type Picture } from './paint.ts'

/** An entry of a family: the piece of a drawing that an animation document shows under this name, in its exact pixels. */
export function animationPicture(name: PictureName, draw: () => string): [PictureName, () => Picture] {
  const [width, height, left = 0, top = 0] = pictureFrame(name)
  return [name, () => ({ width, height, body: at(-left, -top, draw()) })]
}
