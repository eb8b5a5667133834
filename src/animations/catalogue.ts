import type { AnimationDocument } from './builder'

export type AnimationInfo = {
  width: number
  height: number
  frameRate: number
  /** A run lasts `frames` ÷ `frameRate` seconds. */
  frames: number
  /** Of the document format. */
  version: string
}

const info = (
  width: number,
  height: number,
  frameRate: number,
  frames: number,
  version = '5.5.7',
): AnimationInfo => ({ width, height, frameRate, frames, version })

/** One value under each of the keys. */
export function same<Key extends string, Value>(keys: readonly Key[], value: Value): Record<Key, Value> {
  return Object.fromEntries(keys.map(key => [key, value])) as Record<Key, Value>
}

export const visitorKeys = [
  'person1',
  'person2',
  'person3',
  'person4',
  'person5',
  'person6',
  'person7',
  'person8',
  'person9',
  'person10',
  'person11',
  'person12',
  'person13',
  'person14',
  'person15',
  'person16',
  'person17',
  'person18',
  'person19',
  'person20',
] as const

export const loaderKeys = ['loader_ru', 'loader_en', 'loader_es', 'loader_id'] as const
export const cardKeys = [
  'card10coins',
  'card20coins',
  'card30coins',
  'cardChestElement1',
  'card200dollars',
  'card500dollars',
  'card1000dollars',
  'card2000dollars',
  'cardBusted',
] as const
export const boosterKeys = [
  'boost4x',
  'boost6x',
  'boost8x',
  'boost10x',
  'boost12x',
  'boost14x',
  'boost16x',
  'boost18x',
] as const
export const campaignKeys = [
  'marketingFinish_ru',
  'marketingFinish_en',
  'marketingFinish_es',
  'marketingFinish_id',
] as const

/**
 * Every animation of the game. Money, rewards and turns wait for the end of a run, so its length is known here, without
 * loading the document.
 */
export const catalogue = {
  // Interface and quiz
  logo: info(520, 700, 60, 400),
  ...same(['winGlowLeft', 'winGlowRight'], info(40, 700, 60, 92)),
  fireworks: info(623, 674, 24, 42),
  introArrow: info(80, 180, 30, 40),
  ...same(['introHintAnswer', 'introHintHalf', 'introHintTime'], info(690, 670, 30, 180)),
  buttonBlink: info(229, 75, 24, 56),
  buttonSpinner: info(42, 42, 24, 48),
  ...same(loaderKeys, info(750, 340, 24, 183)),
  goodJob: info(750, 750, 24, 96),
  arrowRedSmall: info(110, 58, 30, 31),
  ...same(['flyingStarLeft', 'flyingStarCenter', 'flyingStarRight'], info(400, 950, 24, 27)),
  ...same(['trueAnswer', 'falseAnswer'], info(380, 730, 29.97, 60, '5.6.6')),
  ...same(['oneGoldStar', 'twoGoldStars', 'threeGoldStars', 'threeGrayStars'], info(480, 200, 30, 60)),
  ...same(['answerHint', 'halfHint', 'timeHint'], info(200, 200, 30, 90)),

  // Card rewards
  ...same(cardKeys, info(166, 243, 24, 24)),
  counterNumbers: info(330, 350, 30, 150, '5.6.6'),

  // Cinema
  upgradeCinema: info(750, 850, 24, 96),
  collectorsVenicle: info(650, 300, 24, 288),
  ...same(visitorKeys, info(750, 122, 30, 390)),
  ...same(['safe', 'newSafe'], info(132, 132, 24, 120)),
  redDollar: info(75, 75, 24, 120),
  trainingArrow: info(80, 150, 30, 29),
  ...same(['dollarsPopcorn', 'dollarsTickets'], info(160, 320, 30, 60)),
  baloonGreen: info(1100, 500, 30, 179),
  ...same(boosterKeys, info(750, 300, 30, 89, '5.6.6')),
  chest: info(750, 820, 24, 96),
  roadConstruction: info(750, 200, 30, 540, '5.6.6'),
  constructionSmoke: info(750, 850, 24, 48, '5.6.6'),
  doorTab: info(300, 300, 30, 24),

  // Marketing and the partners of the card game
  ...same(campaignKeys, info(500, 500, 24, 96)),
  ...same(['character1', 'character3', 'character4'], info(500, 1500, 29.97, 222, '5.6.6')),
  character2: info(580, 1500, 29.97, 240, '5.6.6'),
  ...same(['character5', 'character6'], info(500, 1500, 29.97, 239, '5.6.6')),
  character7: info(600, 1500, 29.97, 239, '5.6.6'),
  character8: info(540, 1500, 29.97, 212, '5.6.6'),
  ...same(['character9', 'character10'], info(500, 1500, 29.97, 212, '5.6.6')),
  character11: info(500, 1500, 29.97, 150, '5.6.6'),
  character12: info(600, 1500, 29.97, 212, '5.6.6'),
  character13: info(500, 1350, 29.97, 239, '5.6.6'),
  character14: info(600, 1500, 29.97, 258, '5.6.6'),
  character15: info(500, 1500, 30, 240),

  // Hints and small signs
  tap: info(200, 200, 30, 45),
  fingerTap: info(200, 200, 30, 45),
  phoneVibration: info(200, 200, 30, 60),
  wheelPowerSlider: info(200, 600, 30, 90),
  counterRound: info(300, 300, 30, 150),
  typing: info(120, 60, 30, 36),
}

export type AnimationKey = keyof typeof catalogue

/** What a module of documents exports; each is built when it is asked for. */
export type Documents = Partial<Record<AnimationKey, () => AnimationDocument>>
