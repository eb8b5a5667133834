import type { SoundKey } from '../core/sounds'
import type { VideoOffer } from '../rewards/videoOffers'

const offer =
  (placement: VideoOffer['placement'], start: string, success: string) =>
  (music: SoundKey): VideoOffer => ({
    placement,
    events: [start],
    shownEvents: ['m_lvl_shop_add2'],
    successEvents: [success, SHOP_REWARD, 'add_click_success'],
    beforeVideo: 1000,
    beforePromotion: 300,
    music,
  })

/** Also reported when the promotion has earned the reward. */
export const SHOP_REWARD = 'm_lvl_shop_add3'

/** What videos earn in the shop, on a screen with this music. */
export const shopVideos = {
  coins: offer('coins', 'm_lvl_shop_coins_add1', 'm_lvl_shop_coins_add1_success'),
  life: offer('heart', 'm_lvl_shop_life_add1', 'm_lvl_shop_life_add1_success'),
  chest: offer('shopChest', 'm_lvl_shop_open_chest_add1', 'm_lvl_shop_chest_add1_success'),
}
