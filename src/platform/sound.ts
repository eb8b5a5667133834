import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { Platform } from 'react-native'
import type { Sound } from './sound.types'

export const sound: Sound = {
  // "Ambient" lets the player's own music go on.
  setCategory: category =>
    void setAudioModeAsync({
      // iPhones fall silent with the ring switch; on Android the media volume decides, even while the phone vibrates.
      playsInSilentMode: Platform.OS === 'android',
      interruptionMode: category === 'Ambient' ? 'mixWithOthers' : 'doNotMix',
    }).catch(() => {}),
  createPlayer(source, looped) {
    // A native player holds memory and a decoder.
    let player: AudioPlayer | undefined
    return {
      play() {
        if (!player) {
          player = createAudioPlayer(source)
          player.loop = looped
        }
        // A sound that has ended stands at its end.
        if (!player.playing && player.currentTime > 0) player.seekTo(0)
        player.play()
        return true
      },
      stop() {
        player?.pause()
        player?.seekTo(0)
        return true
      },
    }
  },
}
