import { device } from '../../platform/device'
import { adService, socialLogin } from '../../platform/vendors'
import { i18n, t } from '../language'
import { readText, writeText } from '../persistence'
import type { DeviceRecord } from '../protocol'
import { StorageKeys } from '../storageKeys'

/** Minutes east of Greenwich. */
export const timeZone = () => -new Date().getTimezoneOffset()

/** `lang` is `t('lang')` in a device report, but the locale in a registration. */
export const describeDevice = (lang: string): DeviceRecord => ({
  model: device.model(),
  os_version: device.systemVersion(),
  type: device.getPlatformOS(),
  app_version: device.appVersion(),
  lang,
  time_zone: timeZone(),
})

/** The id under which the server knows this device; it stays until the store is cleared. */
export async function generateUuid(): Promise<string> {
  const known = await readText(StorageKeys.DEVICE_UUID)
  if (known) return known
  const id = (await device.uniqueId().catch(() => null)) || device.randomUuid()
  await writeText(StorageKeys.DEVICE_UUID, id)
  return id
}

export async function registrationRecord(): Promise<DeviceRecord> {
  return {
    ...describeDevice(i18n.locale),
    udid: await generateUuid(),
    ads_id: await whenKnown(device.advertisingId()),
  }
}

export async function deviceReport(pushToken?: string | null): Promise<DeviceRecord> {
  if (pushToken) writeText(StorageKeys.PUSH_TOKEN, pushToken)
  return {
    ...describeDevice(t('lang')),
    push_token: pushToken || undefined,
    ads_iron: await whenKnown(adService.advertiserId()),
    ads_id: await whenKnown(device.advertisingId()),
    fb_attribution: await whenKnown(socialLogin.attributionId()),
  }
}

/** Identifiers that the player or the place withholds are left out. */
const whenKnown = (id: Promise<string | null>) =>
  id.then(
    known => known || undefined,
    () => undefined,
  )
