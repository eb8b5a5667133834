import { chestCoins } from './levelChest'
import { levelReward } from './levelReward'

test.each([
  ['movie', {}, { dollars: 800, coins: null }],
  ['tv', { is_lvl_coins_reward: true }, { dollars: 1240, coins: 20 }],
  ['mult', { quiz_lvl_reward_multiplier: 0 }, { dollars: 1440, coins: null }],
  [
    'movie',
    { quiz_lvl_reward_multiplier: 10, is_lvl_coins_reward: true, initial_coins_lvl_reward: 3 },
    { dollars: 320, coins: 3 },
  ],
] as const)('level 12 of %s with %j', (cinema, tuning, reward) => {
  expect(levelReward(cinema, 12, tuning)).toEqual(reward)
})

test.each([
  [10, undefined, 5],
  [50, 0, 25],
  [40, '7', 22],
])('a chest for %i stars, the first worth %s', (goal, first, coins) => {
  expect(chestCoins({ goal, stars: goal }, first)).toBe(coins)
})
