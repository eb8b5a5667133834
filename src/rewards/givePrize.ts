import * as cinemaActions from '../core/cinema/cinemaActions'
import { freeSpinAt } from '../core/cinema/wheels/freeSpinAt'
import * as levelsActions from '../core/levels/levelsActions'
import { readText, removeText } from '../core/persistence'
import { StorageKeys } from '../core/storageKeys'
import type { AppThunk } from '../core/store'

/** What wheels, chests, cards, the door, the readiness bar and the story can pay. */
export type Prize =
  | { kind: 'dollars' | 'coins'; count: number }
  | { kind: 'life' }
  /** Ten minutes of higher income. */
  | { kind: 'income' }
  /** A piece of a shop chest, or a whole one: 0 epic, 1 legendary, 2 premium upgrade. */
  | { kind: 'chestPiece' | 'chest'; chest: number }
  /** Spins of a wheel: 0 main, 1 coins, 2 girls, 3 VIP. */
  | { kind: 'spins'; wheel: number; count: number }
  /** Photo parts that may be uncovered for free. */
  | { kind: 'photoAttempts'; count: number }
  /** A premium look for a building level of the films cinema. */
  | { kind: 'fragment'; level: number; style: number }

/**
 * Credits a prize at once. Coins are the player's from this moment on and owed until the back end has confirmed them.
 * Resolves when everything is settled; rejects when the back end refuses the coins for good.
 */
export const givePrize =
  (prize: Prize, now = Date.now()): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    switch (prize.kind) {
      case 'coins':
        return dispatch(levelsActions.addUserCoins({ count_coins: prize.count }))
      case 'dollars':
        return dispatch(cinemaActions.addCinemaDollars(prize.count, now))
      case 'life':
        return dispatch(levelsActions.earnLife())
      case 'income':
        return dispatch(cinemaActions.setBoosterTime(now))
      case 'chestPiece':
        return dispatch(cinemaActions.addPieceOfChest(prize.chest))
      case 'chest':
        return dispatch(cinemaActions.addChest(prize.chest))
      case 'spins':
        if (prize.wheel === 0) endWait(now)
        return dispatch(cinemaActions.addFortuneWheelsAttempts(prize.wheel, prize.count))
      case 'photoAttempts': {
        const { openPhotoAttempts } = getState().cinema
        return dispatch(cinemaActions.setCardGameOpenPhotoAttempts(openPhotoAttempts + prize.count))
      }
      case 'fragment':
        return dispatch(cinemaActions.updateCinemaStyle(0, prize.level, prize.style))
    }
  }

/** Nobody waits for a free spin of the main wheel who has one. If it has come already, the wheel still hands it over. */
async function endWait(now: number) {
  const start = Number(await readText(StorageKeys.WHEEL_TIMER_START))
  if (now < freeSpinAt(start)) removeText(StorageKeys.WHEEL_TIMER_START)
}
