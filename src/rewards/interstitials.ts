import { type InterstitialPlacement, showInterstitialAd } from '../core/ads'

/** Short advertisements that earn whatever the player does. One is loaded ahead of its time. */
export function createInterstitials(placement: InterstitialPlacement, onShown: () => void) {
  let show: (() => void) | undefined
  let finish = () => {}

  function load() {
    show = undefined
    showInterstitialAd(placement, {
      onLoaded: ready => {
        show = ready
      },
      onShown,
      onClosed() {
        finish()
        load()
      },
    })
  }

  return {
    load,
    isReady: () => !!show,
    /** Resolves once it has been closed. */
    play: () =>
      new Promise<boolean>((resolve, reject) => {
        if (!show) return reject(new Error('No interstitial is loaded'))
        finish = () => resolve(true)
        show()
      }),
  }
}

export type Interstitials = ReturnType<typeof createInterstitials>
