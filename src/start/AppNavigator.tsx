import { useState } from 'react'
import { laterScreen } from './laterScreen'
import { RootScreen } from './RootScreen'

const ScreenStack = laterScreen('ScreenStack', () => import('./ScreenStack'))

/** Every start begins with the root screen. It stands alone, so that nothing else has to be loaded for it. */
export function AppNavigator() {
  const [hasLeft, setHasLeft] = useState(false)
  return hasLeft ? <ScreenStack /> : <RootScreen onLeave={() => setHasLeft(true)} />
}
