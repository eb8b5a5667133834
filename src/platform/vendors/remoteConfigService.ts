import { sendHttp } from '../http'
import { serverUrl } from '../serverUrl'
import type { RemoteConfigService } from '../vendors.types'

let active: Record<string, string> = {}

export const remoteConfigService: RemoteConfigService = {
  async fetchAndActivate() {
    const { data } = await sendHttp({ url: `${serverUrl}/remote-config`, method: 'get', timeout: 10_000 })
    active = data as Record<string, string>
  },
  all: () => active,
}
