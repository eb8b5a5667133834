import { Platform } from 'react-native'

/** Phones move transforms and opacities without troubling the game's own code; browsers cannot. */
export const useNativeDriver = Platform.OS !== 'web'
