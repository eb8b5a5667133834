import { showNotice } from '../platform/notice'
import { t } from './language'

/** Resolves with true for yes. */
export const askYesOrNo = (title: string, question?: string) =>
  new Promise<boolean>(resolve =>
    showNotice(title, question, [
      { text: t('no'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('yes'), onPress: () => resolve(true) },
    ]),
  )
