import type { PromotionLink } from './links.types'

export function buildPromotionLink({
  deepLink,
  domain,
  androidPackage,
  iosBundle,
  iosStoreId,
}: PromotionLink) {
  const query = { link: deepLink, apn: androidPackage, ibi: iosBundle, isi: iosStoreId }
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
  return `${domain.replace(/\/$/, '')}/?${pairs.join('&')}`
}
