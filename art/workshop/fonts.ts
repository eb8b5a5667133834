import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { iconFont } from './iconFont.ts'

/** Font files of npm packages under the family names that the game uses. */
const fonts = {
  'Pacifico-Regular': '@expo-google-fonts/pacifico/400Regular/Pacifico_400Regular.ttf',
  'Rubik-Regular': '@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf',
  'Rubik-Medium': '@expo-google-fonts/rubik/500Medium/Rubik_500Medium.ttf',
  'Rubik-Bold': '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf',
  'Montserrat-Bold': '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf',
  'Montserrat-ExtraBold': '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf',
  v_CCGlyphorLower: '@expo-google-fonts/shantell-sans/800ExtraBold/ShantellSans_800ExtraBold.ttf',
}

export function copyFonts(app: URL) {
  mkdirSync(new URL('fonts/', app), { recursive: true })
  for (const [family, path] of Object.entries(fonts)) {
    const font = named(readFileSync(fileURLToPath(import.meta.resolve(path))), family)
    const target = new URL(`fonts/${family}.ttf`, app)
    if (!existsSync(target) || !font.equals(readFileSync(target))) writeFileSync(target, font)
  }
  const icons = new URL('../../src/resources/iconSet.json', import.meta.url)
  const target = new URL('fonts/icomoon.ttf', app)
  if (!existsSync(target) || statSync(target).mtimeMs < statSync(icons).mtimeMs)
    writeFileSync(target, iconFont(JSON.parse(readFileSync(icons, 'utf8'))))
}

/** On iPhones, animations find a font by the PostScript name inside its file. `name` takes the place of a longer one. */
export function named(font: Buffer, name: string): Buffer {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16)
  const find = (tag: string) => entries.find(at => font.toString('latin1', at, at + 4) === tag)!
  const [names, head] = [find('name'), find('head')].map(entry => font.readUInt32BE(entry + 8))
  const letters = names + font.readUInt16BE(names + 4)
  const before = sum(font)
  for (let at = names + 6; at < letters; at += 12) {
    const [isPostScript, isUnicode] = [font.readUInt16BE(at + 6) === 6, font.readUInt16BE(at) !== 1]
    if (!isPostScript) continue
    const text = isUnicode ? Buffer.from(name, 'utf16le').swap16() : Buffer.from(name)
    if (text.length > font.readUInt16BE(at + 8)) throw new Error(`${name} is too long for its font file`)
    font.writeUInt16BE(text.length, at + 8)
    text.copy(font, letters + font.readUInt16BE(at + 10))
  }
  // The table's sum stands in the file, and so counts twice in the sum of the whole.
  const change = sum(font) - before
  const add = (at: number, more: number) => font.writeUInt32BE((font.readUInt32BE(at) + more) >>> 0, at)
  add(find('name') + 4, change)
  add(head + 8, -2 * change)
  return font
}

/** As font files count: words of four bytes. */
function sum(data: Buffer): number {
  let total = 0
  for (let at = 0; at + 4 <= data.length; at += 4) total = (total + data.readUInt32BE(at)) >>> 0
  return total
}
