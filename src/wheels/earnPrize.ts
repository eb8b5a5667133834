import * as cinemaActions from '../core/cinema/cinemaActions'
import { overflowsSafe } from '../core/cinema/safe/overflowsSafe'
import type { ScreenWorld } from '../core/screenWorld'
import { givePrize } from '../rewards/givePrize'
import { partnerWithPhoto } from './partnerWithPhoto'
import type { WheelPrize } from './prizes'

export type WonPrize = {
  prize: WheelPrize
  /** Which of its three premium looks a popcorn bar has, from 0. */
  look: number
  /** Has a photograph that can be uncovered. */
  partnerId?: number
  /** The safe has not had room for all of it. */
  overflows?: boolean
}

/** The prize is the player's from now on. */
export function earnPrize(world: ScreenWorld, prize: WheelPrize): WonPrize {
  const look = Math.floor(3 * world.random())
  // The premium looks of the third building level follow those that can be chosen.
  const paid = prize.kind === 'vipBar' ? ({ kind: 'fragment', level: 3, style: 4 + look } as const) : prize
  const overflows = prize.kind === 'dollars' && overflowsSafe(world.game().cinema, prize.count)
  world.dispatch(givePrize(paid, world.now()))
  if (prize.kind !== 'photoAttempts') return { prize, look, overflows }

  const partnerId = partnerWithPhoto(world.game().cinema.cardGamePersons)?.id
  if (partnerId !== undefined) world.dispatch(cinemaActions.setCardGamePersonPhotoViewed(partnerId, false))
  return { prize, look, partnerId }
}
