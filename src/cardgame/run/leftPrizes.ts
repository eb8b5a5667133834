import { overflowsSafe } from '../../core/cinema/safe/overflowsSafe'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import type { ScreenWorld } from '../../core/screenWorld'
import { StorageKeys } from '../../core/storageKeys'
import { givePrize } from '../../rewards/givePrize'
import { type PrizeValue, prizeCards } from './cards'

const { CARD_GAME_PRIZES } = StorageKeys

/** Prizes lie on the table until the player takes them: the device remembers them, should the game be closed before. */
export function keepPrizes(world: Pick<ScreenWorld, 'write' | 'remove'>, prizes: readonly PrizeValue[]) {
  if (prizes.length) world.write(CARD_GAME_PRIZES, prizes.join(' '))
  else world.remove(CARD_GAME_PRIZES)
}

type Hall = Pick<ScreenWorld, 'read' | 'remove' | 'dispatch' | 'game' | 'tell'>

/** Hands over what has been left on the table. */
export async function takeLeftPrizes(world: Hall) {
  const kept = ((await world.read(CARD_GAME_PRIZES)) ?? '').split(' ')
  const prizes = kept.filter(value => value in prizeCards).map(value => prizeCards[value as PrizeValue].prize)
  if (!prizes.length) return
  const { cinema } = world.game()
  const won = { coins: 0, dollars: 0, chestPiece: 0 }
  for (const prize of prizes) {
    // The time of the last earnings stays: the collectors reckon from it how long the player was away.
    world.dispatch(givePrize(prize, cinema.lastEarningsAt))
    won[prize.kind] += 'count' in prize ? prize.count : 1
  }
  world.remove(CARD_GAME_PRIZES)
  const names = [
    won.dollars && dollarsRender(won.dollars),
    won.coins && `${t('coins')}: ${won.coins}`,
    won.chestPiece && `${t('piecelegendChest')}: ${won.chestPiece}`,
    won.dollars && overflowsSafe(cinema, won.dollars) && t('safeOverflow'),
  ]
  world.tell(t('youReceived'), names.filter(Boolean).join('\n'))
}
