import { sendEvent } from '../core/analytics'
import * as cinemaActions from '../core/cinema/cinemaActions'
import type { AppThunk } from '../core/store'
import { links } from '../platform/links'

/** Links of the ticket app carry this; they open the posters that the player has visited there. */
const MARK = 'fromOrvika='

let isFollowing = false

/** From now on, whichever screen is open. */
export const followPromotionLinks = (): AppThunk => dispatch => {
  if (isFollowing) return
  isFollowing = true
  links.watch(link => {
    if (!link.includes(MARK)) return
    setTimeout(() => {
      sendEvent('add_poster')
      dispatch(cinemaActions.openByOrvika())
    }, 500)
  })
}
