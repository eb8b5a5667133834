import { fakeServer } from './fakePlatform'

/** How the back end answers whoever pays with coins: with the new balance, or `null` for a refusal. */
export function answerCoins(balance: number | null) {
  fakeServer.answer = () =>
    balance === null
      ? { status: 400, body: { alias: 'not_enough_coins' } }
      : { body: { data: { coin: balance } } }
}
