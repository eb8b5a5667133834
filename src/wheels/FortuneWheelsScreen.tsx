import { useEffect } from 'react'
import { analyticsScreens, sendCurrentScreen } from '../core/analytics'
import { WheelsStage } from './WheelsStage'

/** The four fortune wheels. */
export function FortuneWheelsScreen() {
  useEffect(() => {
    sendCurrentScreen(analyticsScreens.fortuneWheelsScreen)
    sendCurrentScreen(analyticsScreens.fortuneWheel)
  }, [])
  return <WheelsStage />
}
