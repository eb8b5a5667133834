import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'
import { BackHandler, Keyboard as NativeKeyboard, Platform } from 'react-native'
import type { Keyboard, Network, WatchBackButton } from './events.types'

export { watchAppActivity } from './appActivity'

export const network: Network = {
  watch(onChange) {
    let ended = false
    const report = (connected: boolean | undefined) => !ended && onChange(connected !== false)
    getNetworkStateAsync().then(
      state => report(state.isConnected),
      () => report(true),
    )
    const subscription = addNetworkStateListener(state => report(state.isConnected))
    return () => {
      ended = true
      subscription.remove()
    }
  },
}

export const watchBackButton: WatchBackButton = onBack => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', onBack)
  return () => subscription.remove()
}

// Only iOS tells beforehand, so that the screen can move along with the keyboard.
const moment = Platform.OS === 'ios' ? 'Will' : 'Did'

export const keyboard: Keyboard = {
  watch(onChange) {
    const subscriptions = [
      NativeKeyboard.addListener(`keyboard${moment}Show`, event =>
        onChange({ height: event.endCoordinates.height, duration: event.duration ?? 0 }),
      ),
      NativeKeyboard.addListener(`keyboard${moment}Hide`, event =>
        onChange({ height: 0, duration: event?.duration ?? 0 }),
      ),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  },
  dismiss: () => NativeKeyboard.dismiss(),
}
