/**
 * Every key that the game fetches, in the order in which it reads them. The values are tuned on the service. No feature
 * reads some twenty of them, such as `new_intro`; games drop a tuning that lacks one all the same.
 */
export const remoteConfigKeys = [
  'cinema_enabled',
  'open_level_modal',
  'ad_button_blink',
  'ad_banner',
  'new_intro',
  'cinema_price',
  'cinema_level',
  'new_cinema_scale',
  'upgrade_for_free_button_text',
  'new_play_button',
  'cinema_upgrading_arrow',
  'arrow_upgrading_both_buttons',
  'chest_on_level_modal',
  'cinema_upgrading_popup',
  'excellent_level_modal',
  'x20_booster_max',
  'chest_coins_boost',
  'play_button_style',
  'chest_coins_count',
  'safe_screen_free_button',
  'chest_modal_free_button',
  'boosters_animation',
  'consistently_marketing_update',
  'cinema_lvl_upgrade_cost',
  'fortune_wheel_button',
  'quiz_start_modal_old',
  'quiz_lvl_reward_multiplier',
  'cinema_level_3',
  'cinema_price_3',
  'parachute_period',
  'card_game_visibility',
  'safe_dollars_by_ad_multiplicator',
  'upgrade_prize_step_percent',
  'upgrade_prize_initial_percent',
  'fortune_gift_modal_new',
  'lvl_chest_reward_multiplicator',
  'bank_prizes_on_upgrade_scale',
  'orvika_posters',
  'lvl_start_modal_hint_frequency',
  'stars_on_lvl_success_modal',
  'price_posters',
  'bank_prize_multiplicator',
  'bank_prize_coins_value',
  'bank_prize_dollars_value',
  'is_push_dollars_cinema_upgrade',
  'is_new_push_dollars_booster',
  'card_game_intro',
  'dollars_collection_coefficient',
  'progress_on_card_game',
  'card_game_first_person',
  'card_game_check_available_type',
  'card_game_intro_woman',
  'collectors_modal',
  'card_game_hidden_person',
  'continue_intro_if_cancel_boost',
  'is_chests_first_in_store',
  'card_game_first_free_start',
  'initial_safe_value',
  'price_coins_wheel_rotate',
  'price_vip_wheel_open',
  'price_girls_wheel_open',
  'price_coins_wheel_open',
  'is_wheel_ad_counter_logic',
  'safe_logic',
  'wheel_ad_btn_tap_anim',
  'card_game_progress_init_step',
  'first_wheel_gift',
  'price_girls_wheel_rotate',
  'is_card_game_ad',
  'lvl_from_interstitial_on',
  'test_our_ads_on_boost',
  'is_new_fortune_wheels',
  'only_card_game_ad',
  'show_woman_on_card_game_intro',
  'lvl_rate_app_modal_android',
  'cinema_constructor_type',
  'sequence_of_tap_animation',
  'coins_wheel_open_sector_count',
  'girls_wheel_open_sector_count',
  'vip_wheel_open_sector_count',
  'wheel_open_sector_count',
  'next_intro_step_if_lvl_exit',
  'full_safe_touch',
  'quiz_intro_visibility',
  'quiz_image_animation',
  'first_part_photo_free',
  'is_open_cinema_upgrade_on_blink',
  'is_disable_collect_profit_modal',
  'tap_on_coins_wheel_tab',
  'full_safe_touch_new',
  'card_game_continue_type',
  'card_game_photo_by_ad',
  'interstitial_lvl_ad_position',
  'cinema_constructor_online',
  'finger_tap_anim_type_on_epic_chest',
  'animation_bank_prize_type',
  'leader_board',
  'card_game_rate',
  'rate_modal_on_fortune',
  'rate_modal_on_safe',
  'rate_modal_on_safe_attempts',
  'card_game_random_paywall',
  'tap_on_upgrade',
  'tap_on_upgrade_timer',
  'tap_on_bank_icon',
  'card_game_continue_coins_coeff',
  'neon_lvl_line_in_upgrade_modal',
  'tap_on_switch_max_upgrade_type',
  'tap_anim_after_wheel_rotate',
  'story_line_visibility',
  'chest_timer_to_next_day',
  'random_x_on_booster',
  'hide_own_push_alert',
  'epic_chest_ad_count_increment',
  'is_cathy_available',
  'tap_anim_on_lvl_chest',
  'cinema_road',
  'telegram_label',
  'share_button',
  'card_game_background',
  'tap_on_the_cinema_door',
  'actor_quiz_animation',
  'card_game_persons_available',
  'enter_name_on_leader',
  'interstitial_on_booster',
  'initial_coins_lvl_reward',
  'is_lvl_coins_reward',
  'start_without_modals',
  'buy_characters_coins_count',
  'card_game_slider_new',
  'card_game_messenger',
  'card_game_animated_person',
  'new_card_game_intro',
  'intro_boost_after_second',
  'ios_check_push_after_first_lvl',
  'premium_characters',
  'red_badge_on_card_game_first',
  'card_game_shake',
  'open_levels_after_play',
  'change_card_game_icon',
  'skip_on_boost_intro',
  'bottom_banner_type',
  'new_card_game_continue_btn',
] as const

export type RemoteConfigKey = (typeof remoteConfigKeys)[number]

type NumberKey =
  | 'cinema_price'
  | 'cinema_level'
  | 'play_button_style'
  | 'chest_coins_count'
  | 'cinema_lvl_upgrade_cost'
  | 'quiz_lvl_reward_multiplier'
  | 'cinema_level_3'
  | 'cinema_price_3'
  | 'parachute_period'
  | 'safe_dollars_by_ad_multiplicator'
  | 'upgrade_prize_step_percent'
  | 'upgrade_prize_initial_percent'
  | 'lvl_chest_reward_multiplicator'
  | 'lvl_start_modal_hint_frequency'
  | 'price_posters'
  | 'bank_prize_multiplicator'
  | 'bank_prize_coins_value'
  | 'bank_prize_dollars_value'
  | 'dollars_collection_coefficient'
  | 'card_game_first_person'
  | 'card_game_check_available_type'
  | 'initial_safe_value'
  | 'price_coins_wheel_rotate'
  | 'price_vip_wheel_open'
  | 'price_girls_wheel_open'
  | 'price_coins_wheel_open'
  | 'safe_logic'
  | 'card_game_progress_init_step'
  | 'first_wheel_gift'
  | 'price_girls_wheel_rotate'
  | 'lvl_rate_app_modal_android'
  | 'cinema_constructor_type'
  | 'sequence_of_tap_animation'
  | 'coins_wheel_open_sector_count'
  | 'girls_wheel_open_sector_count'
  | 'vip_wheel_open_sector_count'
  | 'wheel_open_sector_count'
  | 'full_safe_touch_new'
  | 'card_game_continue_type'
  | 'interstitial_lvl_ad_position'
  | 'finger_tap_anim_type_on_epic_chest'
  | 'animation_bank_prize_type'
  | 'rate_modal_on_safe_attempts'
  | 'tap_on_upgrade_timer'
  | 'card_game_continue_coins_coeff'
  | 'tap_on_switch_max_upgrade_type'
  | 'initial_coins_lvl_reward'
  | 'buy_characters_coins_count'
  | 'bottom_banner_type'

/**
 * Empty until the first fetch has succeeded, so every reader has a value of its own for that case. All keys but those
 * of numbers are switches.
 */
export type RemoteConfigValues = {
  readonly [Key in RemoteConfigKey]?: Key extends NumberKey ? number : boolean
}
