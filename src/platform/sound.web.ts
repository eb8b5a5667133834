import { Asset } from 'expo-asset'
import type { Sound, SoundPlayer } from './sound.types'

const GESTURES = ['pointerdown', 'pointerup', 'keydown']

/** A browser plays nothing before the first tap or key: what was started earlier is fetched then, and sounds. */
const firstGesture = new Promise<void>(resolve => {
  for (const gesture of GESTURES)
    window.addEventListener(gesture, () => resolve(), { capture: true, once: true })
})

let context: AudioContext | undefined
const audio = () => {
  if (!context) {
    context = new AudioContext()
    const wake = () => context?.state === 'suspended' && context.resume()
    for (const gesture of GESTURES) window.addEventListener(gesture, wake, true)
    document.addEventListener('visibilitychange', () =>
      document.hidden ? context?.suspend() : context?.resume(),
    )
  }
  return context
}

/** Sounds are decoded when first played: most visits need few of them. */
function createPlayer(source: number | string, looped: boolean): SoundPlayer {
  let decoded: Promise<AudioBuffer> | undefined
  let playing: AudioBufferSourceNode | undefined
  let wanted = false
  const load = () => {
    decoded ??= firstGesture
      .then(() => fetch(typeof source === 'string' ? source : Asset.fromModule(source).uri))
      .then(answer => answer.arrayBuffer())
      .then(data => audio().decodeAudioData(data))
    // A failed load is tried again at the next play.
    decoded.catch(() => {
      decoded = undefined
    })
    return decoded
  }
  const silence = () => {
    playing?.stop()
    playing = undefined
  }
  return {
    play() {
      if (looped && wanted) return true
      wanted = true
      load().then(
        buffer => {
          if (!wanted) return
          silence()
          const node = new AudioBufferSourceNode(audio(), { buffer, loop: looped })
          node.connect(audio().destination)
          node.start()
          node.onended = () => {
            if (playing === node) wanted = false
          }
          playing = node
        },
        () => {
          wanted = false
        },
      )
      return true
    },
    stop() {
      wanted = false
      silence()
      return true
    },
  }
}

export const sound: Sound = { setCategory() {}, createPlayer }
