import { useState } from 'react'
import type { RouteParams } from '../core/routes'
import { laterScreen } from './laterScreen'
import { RootScreen } from './RootScreen'

const ScreenStack = laterScreen('ScreenStack', () => import('./ScreenStack'))

/** Every start begins with the root screen. It stands alone, so that nothing else has to be loaded for it. */
export function AppNavigator() {
  const [hub, setHub] = useState<RouteParams['CinemaScreen']>()
  return hub ? <ScreenStack hub={hub} /> : <RootScreen onLeave={setHub} />
}
