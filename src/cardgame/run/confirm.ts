import { t } from '../../core/language'
import { showNotice } from '../../platform/notice'

/** Resolves with true for yes. */
export const confirm = (question: string) =>
  new Promise<boolean>(resolve =>
    showNotice('', question, [
      { text: t('no'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('yes'), onPress: () => resolve(true) },
    ]),
  )
