import { sendHttp } from '../http'
import { askPlayer } from '../SystemDialog'
import { serverUrl } from '../serverUrl'
import type { SocialLogin } from '../vendors.types'

const accounts = ['Robin', 'Alex'].map(text => ({ text }))
const cancel = { text: 'Cancel', style: 'cancel' as const }

/** Stands in for the social service: two accounts to choose from, vouched for by the development server. */
export const socialLogin: SocialLogin = {
  async logIn() {
    const account = await askPlayer('Continue as', undefined, [...accounts, cancel])
    if (account === cancel) return null
    const { data } = await sendHttp({
      url: `${serverUrl}/dev/social-login`,
      method: 'post',
      headers: { 'Content-Type': 'application/json' },
      body: { account: account.text },
    })
    return (data as { token: string }).token
  },
  logOut() {},
  attributionId: async () => null,
}
