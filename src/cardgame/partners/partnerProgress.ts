import type { CardGamePerson } from '../../core/cinema/partners/partnersState'
import { PARTS } from '../photos/parts'

/**
 * How far the player has come with a partner, in percent: levels, and a part for the photographs where there are any.
 * `step` percent are kept back until everything is done.
 */
export function partnerProgress(
  { currentLevel, maxLevel, photos }: Pick<CardGamePerson, 'currentLevel' | 'maxLevel' | 'photos'>,
  step = 0,
): number {
  const parts = PARTS * (photos?.length ?? 0)
  const openParts = photos?.reduce((sum, photo) => sum + photo.openParts.length, 0) ?? 0
  if (currentLevel === 1 && !openParts) return 0
  if (currentLevel === maxLevel && openParts === parts) return 100
  const levels = Math.floor((currentLevel / maxLevel) * (parts ? 60 : 100))
  const photoShare = parts && Math.floor((40 * openParts) / parts)
  return Math.floor(((levels + photoShare) * (100 - step)) / 100)
}
