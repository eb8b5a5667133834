import type { VideoOffer } from '../rewards/videoOffers'

const offer = (placement: VideoOffer['placement'], click: string, ...success: string[]): VideoOffer => ({
  placement,
  events: [click, 'add_click'],
  successEvents: [...success, 'add_wheel_screen_success', 'add_click_success'],
  beforeVideo: 200,
  beforePromotion: 400,
  music: 'bgSound',
})

/** What rewarded videos earn at the wheels. */
export const wheelVideos = {
  spin: offer('wheelFortune', 'add_click_wheel', 'ad_wheel_success'),
  sector: offer('wheelOpenSector', 'add_click_open_sector', 'add_open_sector_success'),
}
