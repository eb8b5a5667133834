import { fakeServer } from './fakePlatform'

/** How the back end answers whoever pays with coins: with the new balance, or `null` for a refusal. */
export function answerCoins(balance: number | null) {
  fakeServer.answer = () =>
    balance === null ? { status: 400, body: { alias: 'refused' } } : { body: { data: { coin: balance } } }
}
