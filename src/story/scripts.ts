import type { SoundKey } from '../core/sounds'
import type { ImageKey } from '../resources/imageKeys'
import type { StoryKey } from '../resources/translations/story.en'
import type { BubbleName } from './bubbles'
import type { CameraMove } from './cameras'
import type { PartId } from './parts'

/** What the player can answer, in pairs. After some answers the story goes on by itself, a moment later. */
export const answers = {
  work: { label: 'working', icon: 'workIcon', pause: 500 },
  callIn: { label: 'reply', icon: 'answerIcon', pause: 0 },
  keepSilent: { label: 'silence', icon: 'silenceIcon', pause: 500 },
  askBack: { label: 'reply', icon: 'answerIcon', pause: 0 },
} as const satisfies Record<string, { label: StoryKey; icon: ImageKey; pause: number }>

export type Answer = keyof typeof answers

/** What one tap leads to. */
export type Step = {
  /** Only for players who have given this answer. */
  after?: Answer
  /** Turns to this picture; without one, the picture before it stays. */
  picture?: string
  camera?: CameraMove
  sound?: SoundKey
  isKnock?: boolean
  says?: StoryKey
  /** Where it is said. */
  in?: BubbleName
  /** The story waits for one of them. */
  asks?: readonly [Answer, Answer]
}

export const scripts: Record<PartId, readonly Step[]> = {
  1: [
    { picture: '1-1', camera: 'slowZoomOut', sound: 'rain' },
    {
      picture: '1-2',
      camera: 'panZoomOut',
      sound: 'knocking',
      isKnock: true,
      asks: ['work', 'callIn'],
    },
    { after: 'callIn', says: 'comeIn', in: 'comeIn' },
    { after: 'callIn', picture: '1-3', camera: 'riseZoomIn', sound: 'doorOpen' },
    {
      after: 'work',
      picture: '1-3',
      camera: 'riseZoomIn',
      sound: 'doorOpen',
      says: 'sorryBoss',
      in: 'sorry',
    },
    {
      picture: '1-4',
      camera: 'settleZoomOut',
      says: 'letterForBoss',
      in: 'letter',
      asks: ['keepSilent', 'askBack'],
    },
    { after: 'askBack', says: 'whoIsSender', in: 'fromWhom' },
    { after: 'askBack', says: 'dontNowSir', in: 'letter' },
    { after: 'keepSilent', says: 'mayBeYouRead', in: 'letter' },
    { picture: '1-5', camera: 'slowZoomOut', sound: 'envelope', says: 'hmm', in: 'thought' },
    { picture: '1-6', camera: 'panZoomOut', says: 'sirWhatHappen', in: 'worry' },
    { picture: '1-7', camera: 'riseZoomIn', says: 'myBrotherDied', in: 'cry' },
    { picture: '1-8', camera: 'settleZoomOut', says: 'whoIsSender', in: 'fromWhomAgain' },
    { picture: '1-6', camera: 'slowZoomOut', says: 'goodQuestion', in: 'order' },
    { says: 'goodBoss', in: 'worry' },
    { picture: '1-9', camera: 'slowZoomOut', says: 'story1Phrase9', in: 'above' },
  ],
  2: [
    { picture: '2-1', camera: 'slowZoomIn', says: 'story2Phrase1', in: 'phone' },
    { says: 'story2Phrase2', in: 'phone' },
    { says: 'story2Phrase3', in: 'phone' },
    { picture: '2-3', camera: 'slowZoomIn', says: 'story2Phrase4', in: 'shortAbove' },
    { says: 'story2Phrase5', in: 'below' },
    { says: 'story2Phrase6', in: 'below' },
    { says: 'story2Phrase7', in: 'below' },
    { says: 'story2Phrase8', in: 'above' },
    { says: 'story2Phrase9', in: 'shortAbove' },
    { says: 'story2Phrase10', in: 'below' },
    { picture: '2-2', camera: 'slowZoomIn', says: 'story2Phrase11', in: 'above' },
  ],
  3: [
    { picture: '3-1', camera: 'slowZoomIn' },
    { picture: '3-2', camera: 'slowZoomIn', says: 'story3Phrase1', in: 'shortAbove' },
    { picture: '3-3', camera: 'panZoomOut', says: 'story3Phrase2', in: 'above' },
    { says: 'story3Phrase3', in: 'above' },
    { picture: '3-4', camera: 'slowZoomIn', says: 'story3Phrase4', in: 'fromBehind' },
    { says: 'story3Phrase5', in: 'fromFront' },
    { says: 'story3Phrase6', in: 'fromBehind' },
    { says: 'story3Phrase7', in: 'fromFront' },
    { picture: '3-6', camera: 'slowZoomIn', says: 'story3Phrase8', in: 'fromHand' },
    { says: 'story3Phrase9', in: 'fromMouth' },
    { says: 'story3Phrase10', in: 'fromMouth' },
    { picture: '3-4', camera: 'slowZoomIn', says: 'story3Phrase11', in: 'fromBehind' },
    { says: 'story3Phrase12', in: 'fromFront' },
  ],
  4: [
    { picture: '4-1', camera: 'slowZoomIn' },
    { picture: '4-2', camera: 'slowZoomIn', says: 'story4Phrase1', in: 'shortAbove' },
    { picture: '4-4', camera: 'panZoomOut', says: 'story4Phrase2', in: 'above' },
    { picture: '4-2', camera: 'riseZoomIn', says: 'story4Phrase3', in: 'shortAbove' },
    { picture: '4-4', camera: 'panZoomOut', says: 'story4Phrase4', in: 'above' },
    { picture: '4-2', camera: 'slowZoomIn', says: 'story4Phrase5', in: 'shortAbove' },
    { picture: '4-5', camera: 'slowZoomIn', says: 'story4Phrase6', in: 'above' },
    { says: 'story4Phrase7', in: 'above' },
    { picture: '4-3', camera: 'slowZoomIn', says: 'story4Phrase8', in: 'shortAbove' },
    { picture: '4-5', camera: 'slowZoomIn', says: 'story4Phrase9', in: 'above' },
    { picture: '4-3', camera: 'slowZoomIn', says: 'story4Phrase10', in: 'shortAbove' },
    { says: 'story4Phrase11', in: 'shortAbove' },
    { picture: '4-6', camera: 'slowZoomIn', says: 'story4Phrase12', in: 'fromFront' },
    { says: 'story4Phrase13', in: 'fromBehind' },
    { says: 'story4Phrase14', in: 'fromFront' },
    { says: 'story4Phrase15', in: 'fromFront' },
    { says: 'story4Phrase16', in: 'fromFront' },
    { says: 'story4Phrase17', in: 'fromBehind' },
    { says: 'story4Phrase18', in: 'fromBehind' },
  ],
  5: [
    { picture: '5-1', camera: 'slowZoomIn', says: 'story5Phrase1', in: 'shortAbove' },
    { says: 'story5Phrase2', in: 'below' },
    { says: 'story5Phrase3', in: 'above' },
    { picture: '5-2', camera: 'slowZoomIn', says: 'story5Phrase4', in: 'below' },
    { says: 'story5Phrase5', in: 'shortAbove' },
    { says: 'story5Phrase6', in: 'below' },
    { says: 'story5Phrase7', in: 'shortAbove' },
    { says: 'story5Phrase8', in: 'below' },
    { says: 'story5Phrase9', in: 'shortAbove' },
    { says: 'story5Phrase10', in: 'below' },
    { picture: '5-3', camera: 'slowZoomIn', says: 'story5Phrase11', in: 'above' },
    { picture: '5-4', camera: 'slowZoomIn', says: 'story5Phrase12', in: 'above' },
    { picture: '5-3', camera: 'slowZoomIn', says: 'story5Phrase13', in: 'aboveRight' },
    { picture: '5-4', camera: 'slowZoomIn', says: 'story5Phrase14', in: 'above' },
    { picture: '5-3', camera: 'slowZoomIn', says: 'story5Phrase15', in: 'aboveRight' },
    { picture: '5-4', camera: 'slowZoomIn', says: 'story5Phrase16', in: 'above' },
    { picture: '5-3', camera: 'slowZoomIn', says: 'story5Phrase17', in: 'above' },
    { picture: '5-5', camera: 'slowZoomIn', says: 'story5Phrase18', in: 'above' },
  ],
}

/** The pictures that a part shows, each once. */
export const picturesOf = (part: PartId): string[] => [
  ...new Set(scripts[part].flatMap(({ picture }) => picture ?? [])),
]
