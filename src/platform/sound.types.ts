/** One sound file for the life of the process. */
export type SoundPlayer = {
  play(): boolean
  /** Stops and rewinds, so that the next play starts from the beginning. */
  stop(): boolean
}
export type AudioCategory = 'Ambient' | 'SoloAmbient'
export type Sound = {
  setCategory(category: AudioCategory): void
  /** `source` is what the bundler gives for a sound file; it is loaded when first played. */
  createPlayer(source: number | string, looped: boolean): SoundPlayer
}
