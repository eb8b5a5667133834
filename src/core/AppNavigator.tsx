import { useState } from 'react'
import { RootScreen } from '../ui/screens/RootScreen'
import { laterScreen } from './laterScreen'
import type { RouteParams } from './routes'

const ScreenStack = laterScreen('ScreenStack', () => import('./ScreenStack'))

/** Every start begins with the root screen. It stands alone, so that nothing else has to be loaded for it. */
export function AppNavigator() {
  const [hub, setHub] = useState<RouteParams['CinemaScreen']>()
  return hub ? <ScreenStack hub={hub} /> : <RootScreen onLeave={setHub} />
}
