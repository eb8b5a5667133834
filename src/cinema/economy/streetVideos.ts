import type { CinemaElement } from '../../core/cinema/buildings/buildingsActions'
import type { VideoOffer } from '../../rewards/videoOffers'

type Row = Partial<Pick<VideoOffer, 'placement' | 'successEvents' | 'beforeVideo' | 'beforePromotion'>>

/** `click` is the event of the press, and with "_success" that of the watched video. */
const offer = (placement: VideoOffer['placement'], click: string, row: Row = {}): VideoOffer => ({
  placement,
  events: [click, 'add_click'],
  successEvents: [`${click}_success`, 'add_click_success'],
  // A dialog leaves first.
  beforeVideo: 1000,
  beforePromotion: 400,
  music: 'bgSound',
  ...row,
})

const atOnce = { beforeVideo: 200 }

/** What rewarded videos earn on the street. */
export const streetVideos = {
  buildingLevel: offer('cinemaLevel', 'add_click_cinema_level', {
    successEvents: ['add_click_upgrading_cinema_success', 'add_click_success'],
  }),
  proceeds: offer('collectProfit', 'add_click_collection'),
  balloon: offer('balloon', 'add_click_balloon', { ...atOnce, beforePromotion: 300 }),
  chest: offer('chestOnCinema', 'add_click_chest', {
    successEvents: ['add_click_cinema_chest_success', 'add_click_success'],
    beforePromotion: 100,
  }),
  marketing: offer('marketing', 'add_click_marketing', { beforePromotion: 100 }),
  hiddenLook: offer('openHiddenUpgradeVariant', 'add_click_open_hidden_upgrade_variant', atOnce),
  bankGift: offer('bankPrize', 'add_click_bank_prize'),
  // The ad service has no placement for the road.
  road: offer('bankPrize', 'add_click_road_building_boost', {
    successEvents: ['add_click_road_building_success', 'add_click_success'],
  }),
  oldSafe: offer('safe', 'add_click_safe', { beforePromotion: 100 }),
}

export const upgradeVideo = (element: CinemaElement) =>
  offer('upgradingCinema', 'add_click_upgrading_cinema', {
    successEvents: [`upgrated_by_ad_${element}`, 'add_click_success'],
  })

/** The button offers `multiplier`; a run leads to the next one. */
export function boosterVideo(multiplier: number, next: number, isInterstitial = false): VideoOffer {
  const click = isInterstitial ? 'add_interstitial_click_booster' : 'add_click_booster'
  const any = isInterstitial ? [] : ['add_click']
  return {
    ...offer('booster', click, atOnce),
    events: [`${click}_${multiplier}x`, click, ...any],
    successEvents: [`${click}_${next}x_success`, `${click}_success`, ...any.map(event => `${event}_success`)],
  }
}
