// One worker: draws the pictures that the workshop sends it, one after the other. It is a process of its own, because
// the renderer ends its process when a filter lies wholly outside the picture.
import { existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { toSvg } from '../kit/paint.ts'
import { render } from '../kit/render.ts'
import type { Family, Files } from './family.ts'
import { hash, toolsHash } from './sources.ts'

/** One file to make; `entry` names the drawing within its module. */
export type Job = { module: string; file: string; entry: Entry; before?: string }
export type Entry = { kind: keyof Family; name: string } | { kind: 'still' } | { kind: 'file'; name: string }
export type Done = { file: string; sum?: string; drawn?: boolean; error?: string }

const app = new URL(process.argv[2])
const tools = toolsHash()
sharp.concurrency(1) // the workers fill the cores

async function make({ module, file, entry, before }: Job): Promise<Done> {
  const { default: content } = await import(module)
  if (entry.kind === 'file') {
    write(file, await (content as Files)[entry.name]())
    return { file, sum: '', drawn: true }
  }
  const svg = entry.kind === 'still' ? still(content) : toSvg((content as Family)[entry.kind]![entry.name]())
  const sum = hash(tools, svg)
  if (sum === before && existsSync(new URL(file, app))) return { file, sum }
  if (entry.kind === 'still') {
    const drawn = render(svg).asPng()
    write(file, await photo(drawn))
    write(file.replace('.jpg', 's.jpg'), await sharp(drawn).resize(96).jpeg({ quality: 70 }).toBuffer())
  } else write(file, await png(svg, entry.kind === 'images' || entry.kind === 'genres' ? 2 : 1))
  return { file, sum, drawn: true }
}

/** A reader never meets half a file, also while two runs overlap. */
function write(file: string, data: Uint8Array) {
  const target = fileURLToPath(new URL(file, app))
  mkdirSync(dirname(target), { recursive: true })
  writeFileSync(`${target}.${process.pid}`, data)
  renameSync(`${target}.${process.pid}`, target)
}

// ---- film stills: scenes are drawn in a frame of 960 x 540, of which a still shows all but a strip at each side ----
const STILL = { width: 1280, height: 730 }
function still(draw: () => string): string {
  const width = (540 * STILL.width) / STILL.height
  return toSvg({ ...STILL, body: draw() }, [(960 - width) / 2, 0, width, 540])
}

async function photo(drawn: Buffer): Promise<Buffer> {
  for (let quality = 86; ; quality -= 6) {
    const data = await sharp(drawn).jpeg({ quality, mozjpeg: true }).toBuffer()
    if (data.length < 150_000 || quality < 40) return data
  }
}

// ---- pictures ----
/** A palette of 256 colours takes a third of the room; it is used where nobody sees the difference. */
async function png(svg: string, density: number): Promise<Buffer> {
  const { pixels, width, height } = render(svg, density)
  const whole = () => sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } })
  const small = await whole().png({ palette: true, quality: 100, effort: 5 }).toBuffer()
  const loss = difference(pixels, await sharp(small).ensureAlpha().raw().toBuffer())
  return loss < 1.6 ? small : whole().png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer()
}

/** Root mean square over the visible pixels, in steps of 1/255; `drawn` is premultiplied, `small` is not. */
function difference(drawn: Uint8Array, small: Uint8Array): number {
  let [sum, count] = [0, 1]
  for (let i = 0; i < drawn.length; i += 4) {
    if (!drawn[i + 3]) continue
    count++
    for (let c = 0; c < 3; c++) sum += (drawn[i + c] - (small[i + c] * small[i + 3]) / 255) ** 2
  }
  return Math.sqrt(sum / count / 3)
}

process.on('message', async (job: Job) => {
  process.send!(await make(job).catch(error => ({ file: job.file, error: String(error?.stack ?? error) })))
})
