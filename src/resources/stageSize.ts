import { Dimensions, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

const { width, height } = Dimensions.get('window')
const { top = 0, bottom = 0 } = (Platform.OS === 'android' && initialWindowMetrics?.insets) || {}

/** What Android's camera and buttons cover of the window. On iPhones each screen keeps clear of notch and home bar. */
export const stageMargins = { top, bottom }

/** The size of the game's stage in points, read once: the screens compute their layouts from it when they load. */
export const stageSize: { readonly width: number; readonly height: number } = {
  width,
  height: height - top - bottom,
}

/** A browser draws the stage larger or smaller; a finger's way is to be divided by this. */
export const stageScale = () => 1
