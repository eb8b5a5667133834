/** One sound file, loaded for the life of the process. */
export type SoundPlayer = {
  play(): boolean
  /** Stops and rewinds, so that the next play starts from the beginning. */
  stop(): boolean
  setLooped(looped: boolean): void
}
export type AudioCategory = 'Ambient' | 'SoloAmbient'
export type Sound = {
  setCategory(category: AudioCategory): void
  /** `source` is what the bundler gives for a sound file. */
  createPlayer(source: number | string, onLoaded?: (failed: boolean) => void): SoundPlayer
}
