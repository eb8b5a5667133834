import { deepEqual } from 'node:assert/strict'
import { globSync } from 'node:fs'
import { test } from 'node:test'
import { fileURLToPath } from 'node:url'
import { type PictureName, pictureFrame, pictures } from '../../src/animations/pictures.ts'
import type { Family } from '../workshop/family.ts'

test('every picture of an animation document is drawn, in its exact size', async () => {
  const drawn: NonNullable<Family['animations']> = {}
  const folder = fileURLToPath(new URL('.', import.meta.url))
  for (const file of globSync('animation*.ts', { cwd: folder }))
    Object.assign(drawn, (await import(`./${file}`)).default.animations)

  const names = Object.keys(pictures) as PictureName[]
  deepEqual(
    names.map(name => [name, drawn[name]?.().width, drawn[name]?.().height]),
    names.map(name => [name, pictureFrame(name)[0], pictureFrame(name)[1]]),
  )
})
