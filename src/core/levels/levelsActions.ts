export * from './levelsChanges'
export * from './levelsRequests'
export { addUserCoins, removeUserCoins, settleOwedCoins, spendSmallChange } from './owedCoins'
