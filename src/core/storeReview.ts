import { showNotice } from '../platform/notice'
import { system } from '../platform/system'
import { t } from './language'

/** On iPhones, whoever does not like the game is not led to the store. */
export const askWhetherLiked = () =>
  new Promise<boolean>(resolve =>
    showNotice(t('likeApp'), undefined, [
      { text: t('no'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('yes'), onPress: () => resolve(true) },
    ]),
  )

export async function requestStoreReview() {
  if (await system.isReviewAvailable()) system.requestReview()
}
