import { loadAsync } from 'expo-font'
import type { LoadFonts } from './loadFonts.types'

export const loadFonts: LoadFonts = files => loadAsync(files)
