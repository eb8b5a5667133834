import type { VideoOffer } from '../../rewards/videoOffers'

const offer = (placement: VideoOffer['placement'], event: string): VideoOffer => ({
  placement,
  events: [event, 'add_click'],
  successEvents: [`${event}_success`, 'add_click_card_game_success', 'add_click_success'],
  beforeVideo: 200,
  beforePromotion: 400,
  music: 'cardGame',
})

/** What a video earns in a chat. */
export const chatVideos = {
  again: offer('cardGameMessengerStart', 'add_click_card_game_messenger_start'),
  newPhoto: offer('cardGameMessengerStartNewPhoto', 'add_click_card_game_messenger_start_new_photo'),
  secondChance: offer('cardGameMessengerContinue', 'add_click_card_game_messenger_continue'),
}
