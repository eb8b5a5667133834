import { sendVisit } from '../core/auth/registration'
import { levelLists } from '../core/levels/levelLists'
import * as levelsActions from '../core/levels/levelsActions'
import { emptyOutbox } from '../core/outbox/outbox'
import type { AppThunk } from '../core/store'

/**
 * Lets the device play for another account, which `change` gets the tokens of. What is still on its way goes to the
 * account it belongs to; then levels, lives and coins are those of the new one.
 */
export const changeAccount =
  (change: () => Promise<unknown>): AppThunk<Promise<void>> =>
  async dispatch => {
    await Promise.all([dispatch(emptyOutbox()), dispatch(levelsActions.settleOwedCoins())])
    await change()
    dispatch(levelsActions.leaveAccount())
    levelLists.load()
    dispatch(levelsActions.getUserData())
    dispatch(sendVisit())
  }
