import { analyticsService } from '../platform/vendors'

export { analyticsEvents, analyticsScreens } from './analyticsEvents'

type Parameters = Record<string, string | number>

/** The app analytics take no longer names for events. */
const LONGEST_NAME = 40

export function sendEvent(name: string, parameters?: Parameters) {
  analyticsService.logSocialEvent(name, parameters)
  analyticsService.logEvent(name.slice(0, LONGEST_NAME), parameters)
}

export function sendCurrentScreen(name: string) {
  analyticsService.logScreen(name)
  analyticsService.logSocialEvent('ScreenViews', { screen: name })
  analyticsService.logEvent(name)
  analyticsService.logSocialEvent(name)
}

/** Callers hand over every failure; nothing is sent, since it may carry tokens. */
export function sendErrorInfo(_info: unknown) {}

// ---- Events of the social service's own vocabulary: the names and values are its, whatever they stand for here.

export const sendRewardedShowed = () => analyticsService.logSocialEvent('AdClick')
export const sendInterstitialShowed = () => analyticsService.logSocialEvent('AdImpression')

export const sendAchievedLevel = (level: number) =>
  analyticsService.logSocialEvent('fb_mobile_level_achieved', { fb_level: String(level) })

export const send2LevelPassed = () =>
  analyticsService.logSocialEvent('fb_mobile_achievement_unlocked', { fb_description: 'level10passed' })

export const send10LevelPassed = () =>
  analyticsService.logSocialEvent('fb_mobile_add_payment_info', { fb_success: 1 })

export const sendCardGameOpen = () =>
  analyticsService.logSocialEvent('fb_mobile_tutorial_completion', { fb_content_id: '11111', fb_success: 1 })

export const send10CinemaUpgrade = () =>
  analyticsService.logSocialEvent('fb_mobile_spent_credits', {
    fb_content_id: '11111',
    fb_content_type: 'game',
  })

export const send20CinemaUpgrade = () =>
  analyticsService.logSocialEvent('fb_mobile_search', {
    fb_success: 1,
    fb_content_type: 'game',
    fb_search_string: 'nortavel',
  })
