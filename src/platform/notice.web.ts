import type { ShowNotice } from './notice.types'
import { askPlayer } from './SystemDialog'

// The kit's own alert does nothing in the browser.
export const showNotice: ShowNotice = (title, text, buttons) => {
  askPlayer(title, text, buttons?.length ? buttons : [{ text: 'OK' }])
}
