import { copyFileSync, existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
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
    const source = fileURLToPath(import.meta.resolve(path))
    const target = new URL(`fonts/${family}.ttf`, app)
    if (!existsSync(target) || statSync(target).size !== statSync(source).size) copyFileSync(source, target)
  }
  const icons = new URL('../../src/resources/iconSet.json', import.meta.url)
  const target = new URL('fonts/icomoon.ttf', app)
  if (!existsSync(target) || statSync(target).mtimeMs < statSync(icons).mtimeMs)
    writeFileSync(target, iconFont(JSON.parse(readFileSync(icons, 'utf8'))))
}
