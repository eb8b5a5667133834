import type { CinemaType, QuizLevel } from '../core/protocol'
import type { LevelReward } from './level/levelReward'
import type { ChestProgress, FilledChest, GivenAnswer, Question } from './level/levelState'

// What each dialog around a level is given. A dialog shows it, plays its own animations and sounds, and tells what the
// player has chosen; it counts, pays, stores and reports nothing. Each is built on `ui/widgets/Dialog`, whose `onClose`
// serves the close button, Android's back button and Escape. Only `visible` switches: what a dialog holds begins anew
// with each showing.

type DialogProps = { visible: boolean; onClose: () => void }

// ---- Before a level

export type LevelStartModalProps = DialogProps & {
  level: QuizLevel | null
  /** Portraits instead of stills: other words for the goal, and no video. */
  isActorsQuiz: boolean
  reward: LevelReward
  chest: ChestProgress
  /** The player has just won a free 50/50 by a video: the notice about it opens, and its button starts the level. */
  hasWonHint: boolean
  /** Every n-th level from the sixth on points at the button with the video; 0: none does. */
  hintFrequency: number
  onStart: () => void
  onStartWithVideo: () => void
}

/** Inside `LevelStartModal`. */
export type StartModalHintOverlayProps = DialogProps & { onStartWithVideo: () => void }
export type FreeHintModalProps = { visible: boolean; locale: string; onStart: () => void }

// ---- A level in danger

/** Closing means giving up. */
export type TimeOutModalProps = DialogProps & { onWatchVideo: () => void }

/** Closing means leaving the level. */
export type ExitModalProps = DialogProps & { onContinue: () => void }

// ---- After a lost level

export type LevelFailedModalProps = DialogProps & {
  /** Questions before the one at which the level was lost. */
  passedQuestions: number
  questionCount: number
  /** Null in the actors quiz, which has no films. */
  films: FilmsButton | null
  onTryAgain: () => void
}

/** `isNew`: an arrow points at it, since the player has never opened a films list. */
export type FilmsButton = { isNew: boolean; onPress: () => void }

// ---- After a won level

/** Closes by itself after 2.7 seconds. */
export type GoodJobModalProps = DialogProps

/** Ten simulated players and the player's card, which flies to its rank. */
export type LeaderBoardModalProps = DialogProps & {
  levelNumber: number
  levelSeconds: number
  experience: number
  /** Null until the player has chosen a nickname. */
  userName: string | null
  /** The nickname is asked for when the table stands. */
  asksForName: boolean
  onName: (name: string) => void
}

export type LevelCompleteModalProps = DialogProps & {
  levelNumber: number
  /** 1 to 3. */
  stars: number
  /** The stars fly in one after the other. */
  hasFlyingStars: boolean
  /** Null: the dialog shows none. */
  reward: LevelReward | null
  films: FilmsButton | null
  chest: LevelChestProps | null
  /** Each time the dialog has appeared. */
  onShown: () => void
  onNext: () => void
  /** Offered below three stars. */
  onPlayAgain: () => void
}

export type StarsScaleProps = { count: number }

/**
 * The strip with the level chest. Pressed while it is full, it opens `ChestOpenedModal`, otherwise `ChestPreviewModal`;
 * both lie over the level-complete dialog, which stays.
 */
export type LevelChestProps = {
  /** Counts up from `starsBefore` to `stars`. */
  chest: FilledChest
  /** Null while the chest is not full. */
  offer: ChestOffer | null
  /** A finger taps at the full chest. */
  hasFingerTap: boolean
  /** The coins can be taken without a video. */
  hasFreeButton: boolean
  onTake: () => void
  onMultiply: () => void
}

export type ChestOffer = { coins: number; factor: number; coinsByVideo: number }

export type ChestOpenedModalProps = DialogProps &
  Pick<LevelChestProps, 'hasFreeButton' | 'onTake' | 'onMultiply'> & { offer: ChestOffer }
export type ChestPreviewModalProps = DialogProps

/** Shared with the cinema and the card games. */
export type RewardReceivedModalProps = DialogProps & {
  chestRewardCount: number
  type: 'coins' | 'dollars'
}

// ---- Films list

export type LevelFilmsModalProps = DialogProps & {
  questions: readonly Question[]
  /** Questions that the player never got to are missing here. */
  given: readonly GivenAnswer[]
  cinemaType: CinemaType
}

// ---- Rating, shared with the cinema and the wheels

export type RateModalProps = DialogProps & {
  /** Once for each comment. The player is thanked when it resolves, and can send it again when it rejects. */
  onSendFeedback: (comment: { text: string; rating: number }) => Promise<unknown>
}

// ---- Shared with the cinema, the shop and the wheels

export type OutOfLivesModalProps = DialogProps & {
  /** Until the next free life. */
  secondsLeft: number
  onGetLives: () => void
}

/** Stands in for a rewarded video; it can be closed after eight seconds. */
export type OrvikaAdModalProps = DialogProps
