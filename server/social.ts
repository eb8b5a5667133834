import { Refusal } from './Refusal.ts'
import type { Settings } from './settings.ts'
import { sign, verify } from './tokens.ts'

/** A login of the browser build's stand-in, for development. */
export const standInToken = (secret: string, account: string) => `stand-in.${sign(secret, 'social', account)}`

/** The account that a social-login token speaks for, as its issuer confirms it. */
export async function socialAccount(token: string, settings: Settings) {
  const { socialSecret, socialAppId, socialAppSecret, socialCheckUrl } = settings
  if (token.startsWith('stand-in.')) {
    const account = socialSecret && verify(socialSecret, 'social', token.slice('stand-in.'.length))
    if (!account) throw new Refusal('social_token_refused')
    return `stand-in ${account}`
  }

  if (!socialAppId || !socialAppSecret) throw new Refusal('social_login_off')
  const query = new URLSearchParams({ input_token: token, access_token: `${socialAppId}|${socialAppSecret}` })
  const response = await fetch(`${socialCheckUrl}?${query}`, { signal: AbortSignal.timeout(8000) }).catch(
    () => undefined,
  )
  const answer = (await response?.json().catch(() => undefined)) as
    | { data?: { is_valid?: boolean; app_id?: string; user_id?: string } }
    | undefined
  if (!answer) throw new Refusal('social_service_silent', 503)
  const { is_valid, app_id, user_id } = answer.data ?? {}
  // A token that another app was given would let that app's owner in.
  if (is_valid !== true || app_id !== socialAppId || !user_id) throw new Refusal('social_token_refused')
  return `facebook ${user_id}`
}
