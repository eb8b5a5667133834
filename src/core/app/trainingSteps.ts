/** Where the cinema tutorial rests until the next building level, whatever the player does meanwhile. */
export const PAUSE_STEP = 100
/** It introduces the card game, and no level leads on from there. */
export const CARD_GAME_STEP = 16
