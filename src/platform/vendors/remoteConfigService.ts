import { sendHttp } from '../http'
import { serverUrl } from '../serverUrl'
import type { RemoteConfigService } from '../vendors.types'

const ask = () => sendHttp({ url: `${serverUrl}/remote-config`, method: 'get', timeout: 10_000 })

/** The first request leaves while the game's code is still being read, so that the start hardly waits for it. */
let first: ReturnType<typeof ask> | undefined = ask()
first.catch(() => {})

let active: Record<string, string> = {}

export const remoteConfigService: RemoteConfigService = {
  async fetchAndActivate() {
    const answer = first ?? ask()
    first = undefined
    const { data } = await answer
    active = data as Record<string, string>
  },
  all: () => active,
}
