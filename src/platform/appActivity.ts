import { AppState } from 'react-native'
import type { AppActivity, WatchAppActivity } from './events.types'

export const watchAppActivity: WatchAppActivity = onChange => {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active' || state === 'inactive' || state === 'background') onChange(state as AppActivity)
  })
  return () => subscription.remove()
}
