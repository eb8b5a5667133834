import { existsSync, renameSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export type Poster = { still: string; focus: number }

export const posterOf = (still: string) => still.replace(/(\d+)\.jpg$/, 'f$1.jpg')

/** Three pixels for each point of a list of films. */
const SIZE = { width: 240, height: 360 }

/**
 * A poster is the upright part of a still around its `focus`, which says in percent how far from the left the middle of
 * the poster lies. Gives false where there is no still to cut from.
 */
export async function cutPoster({ still, focus }: Poster, app: URL): Promise<boolean> {
  const source = new URL(still, app)
  if (!existsSync(source)) return false
  const { default: sharp } = await import('sharp')
  const target = fileURLToPath(new URL(posterOf(still), app))
  const { data, info } = await sharp(fileURLToPath(source))
    .resize({ height: SIZE.height })
    .raw()
    .toBuffer({ resolveWithObject: true })
  const left = Math.round((info.width * focus) / 100 - SIZE.width / 2)
  await sharp(data, { raw: info })
    .extract({ ...SIZE, top: 0, left: Math.min(info.width - SIZE.width, Math.max(0, left)) })
    .jpeg({ quality: 82, mozjpeg: true })
    .toFile(`${target}.${process.pid}`)
  renameSync(`${target}.${process.pid}`, target)
  return true
}
