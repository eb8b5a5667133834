import * as Linking from 'expo-linking'
import { Share as NativeShare, Platform } from 'react-native'
import { buildPromotionLink } from './buildPromotionLink'
import type { Links, Share } from './links.types'

export const links: Links = {
  open: url =>
    Linking.openURL(url).then(
      () => true,
      () => false,
    ),
  initial: () => Linking.getInitialURL(),
  watch(onLink) {
    const subscription = Linking.addEventListener('url', event => onLink(event.url))
    return () => subscription.remove()
  },
  build: buildPromotionLink,
}

export const share: Share = async ({ message, url }) => {
  // Android shares one text only; iOS shows the link apart.
  const content =
    Platform.OS === 'ios' ? { message, url } : { message: [message, url].filter(Boolean).join('\n') }
  const { action } = await NativeShare.share(content)
  return action === NativeShare.dismissedAction ? 'dismissed' : 'shared'
}
