import type { CardGamePerson } from '../../core/cinema/partners/partnersState'

/** The first partners of the list can always be played with. */
const ALWAYS = 2

/** Who may play in the place of a video. */
export function popupPartners(partners: readonly CardGamePerson[]): readonly CardGamePerson[] {
  const invited = partners.filter(
    ({ gender, cardGameBlocked, available }, place) =>
      gender !== 'male' && !cardGameBlocked && (available || place < ALWAYS),
  )
  return invited.length ? invited : partners.slice(0, 1)
}

/** At the four wheels: the first one with levels left to win. */
export const partnerAtWheels = (partners: readonly CardGamePerson[]): CardGamePerson =>
  partners.find(
    ({ available, cardGameBlocked, currentLevel, maxLevel }, place) =>
      (available || place === 0) && !cardGameBlocked && currentLevel !== maxLevel,
  ) ?? partners[0]
