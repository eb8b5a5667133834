import { useEffect } from 'react'
import { analyticsScreens, sendCurrentScreen } from '../core/analytics'
import { WheelsStage } from './WheelsStage'

/** The main wheel alone, as long as the configuration knows no others. */
export function FortuneScreen() {
  useEffect(() => sendCurrentScreen(analyticsScreens.fortuneWheel), [])
  return <WheelsStage isSingle />
}
