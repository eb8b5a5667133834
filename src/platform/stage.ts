import { Dimensions } from 'react-native'

/** The size of the game's window in points, read once: the screens compute their layouts from it when they load. */
const { width, height } = Dimensions.get('window')
export const stageSize: { readonly width: number; readonly height: number } = { width, height }
