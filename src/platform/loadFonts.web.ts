import { Asset } from 'expo-asset'
import type { LoadFonts } from './loadFonts.types'

/** The browser fetches a font with the first text that needs it, and draws that text once the font is there. */
export const loadFonts: LoadFonts = async files => {
  for (const [family, file] of Object.entries(files))
    document.fonts.add(new FontFace(family, `url("${Asset.fromModule(file).uri}")`))
}
