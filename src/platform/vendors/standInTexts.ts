import { english, type TextKey } from '../../resources/translations'

/** The stand-ins ask in the player's language: the start of the game puts its texts here. */
export const standInTexts = { t: (key: TextKey) => english[key] }
