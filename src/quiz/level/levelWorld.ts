import type { ActorsLevelEndReport, LevelEndReport } from '../../core/protocol'
import type { SoundKey } from '../../core/sounds'
import type { StorageKey } from '../../core/storageKeys'
import type { GameAction, RootState } from '../../core/store'
import type { HapticKind } from '../../platform/system.types'
import type { LevelEntry, Question } from './levelState'

export type LevelReport = LevelEndReport | ActorsLevelEndReport

/** All that a level needs of the game around it. */
export type LevelWorld = {
  // ---- Time and chance
  /** Milliseconds since the epoch. */
  now(): number
  /** From 0 up to 1. */
  random(): number
  /** Runs something once, later; the answer cancels it. */
  after(milliseconds: number, run: () => void): () => void

  // ---- The game's state, its coins and the device's memory
  game(): RootState
  change(action: GameAction): void
  spendCoins(count: number): void
  /** The player has them at once; the player is told when the back end refuses them for good. */
  addCoins(count: number): void
  read(key: StorageKey): Promise<string | null>
  write(key: StorageKey, text: string): void

  // ---- The back end
  /** Rejects when they do not come. */
  loadQuestions(entry: LevelEntry): Promise<readonly Question[]>
  /** Resolves with the stars. Rejects when the report has not arrived; it is sent again later. */
  sendReport(report: LevelReport): Promise<number>
  /** Fetches the category's levels and the lives anew. */
  refreshLevels(entry: LevelEntry): Promise<unknown>
  /** Puts pictures into the cache. */
  prefetch(addresses: readonly string[]): void

  // ---- Rewarded videos
  isVideoAvailable(): Promise<boolean>
  /** Resolves with true when it was watched to its end. */
  playVideo(placement: 'seconds' | 'chestOnLvlEndX3'): Promise<boolean>

  // ---- What the player sees and hears besides
  play(sound: SoundKey): void
  stop(...sounds: SoundKey[]): void
  stopAllSounds(): void
  /** What the hand feels. */
  feel(haptic: HapticKind): void
  track(event: string): void
  tellOffline(): void
  /** The social service's marks for a passed level. */
  markLevelPassed(number: number): void
  platform(): 'ios' | 'android'
  /** The system's own question whether the player likes the game. */
  askWhetherLiked(): Promise<boolean>
  requestStoreReview(): void
  /** Why notifications are off: the permission, or nothing when it cannot be read; null when they are on. */
  whyNoNotifications(): Promise<string | null>
  /** Returns to the street. */
  goBack(): void
}
