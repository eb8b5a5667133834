import { fakeServer } from './fakePlatform'

/** How the back end answers whoever pays with coins: with the new balance, or `null` for a refusal. */
export function answerCoins(balance: number | null) {
  fakeServer.answer = () =>
    balance === null ? { status: 400, body: { alias: 'refused' } } : { body: { data: { coin: balance } } }
}

/** The back end keeps account of the coins, and answers nobody before `until`. */
export function keepAccount(balance: number, until?: Promise<unknown>) {
  let held = balance
  fakeServer.answer = async ({ url, query }) => {
    await until
    held += (url.includes('add_coins') ? 1 : -1) * Number(query?.count_coins ?? 0)
    return { body: { data: { coin: held } } }
  }
}
