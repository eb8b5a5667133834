import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import type { Sound } from './sound.types'

export const sound: Sound = {
  // Both categories fall silent with the ring switch; "Ambient" lets the player's own music go on.
  setCategory: category =>
    void setAudioModeAsync({
      playsInSilentMode: false,
      interruptionMode: category === 'Ambient' ? 'mixWithOthers' : 'doNotMix',
    }).catch(() => {}),
  createPlayer(source, onLoaded) {
    const player = createAudioPlayer(source)
    const subscription = player.addListener('playbackStatusUpdate', status => {
      if (!status.isLoaded) return
      subscription.remove()
      onLoaded?.(false)
    })
    return {
      play() {
        // A sound that has ended stands at its end.
        if (!player.playing && player.currentTime > 0) player.seekTo(0)
        player.play()
        return true
      },
      stop() {
        player.pause()
        player.seekTo(0)
        return true
      },
      setLooped(looped) {
        player.loop = looped
      },
    }
  },
}
