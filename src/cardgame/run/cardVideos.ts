import type { VideoOffer } from '../../rewards/videoOffers'

const offer = (success: string): VideoOffer => ({
  placement: 'cardGame',
  events: ['add_click_card_game_start'],
  successEvents: [success, 'add_click_card_game_success', 'add_click_success'],
  beforeVideo: 200,
  beforePromotion: 400,
  music: 'cardGame',
})

/** What rewarded videos earn at the card table. */
export const cardVideos = {
  start: offer('add_click_card_game_start_success'),
  goOn: offer('add_click_card_game_continue_success'),
}
