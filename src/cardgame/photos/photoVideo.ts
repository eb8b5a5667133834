import type { VideoOffer } from '../../rewards/videoOffers'

/** A video that uncovers a photograph, or counts towards it. */
export const photoVideo: VideoOffer = {
  placement: 'cardGamePhotoOpen',
  events: ['add_click_card_game_photo_open', 'add_click'],
  successEvents: [
    'add_click_card_game_photo_open_success',
    'add_click_card_game_success',
    'add_click_success',
  ],
  beforeVideo: 200,
  beforePromotion: 400,
  music: 'cardGame',
}
