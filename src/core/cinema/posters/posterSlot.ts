import { flag, listOf, number, record, text } from '../../readers'

export type PosterSlot = {
  isOpen: boolean
  image: string
  /** The film's id in the Orvika catalogue. */
  idOrvika: number
  /** The player went to the Orvika app to open this poster; one slot at most. */
  openInOrvika?: boolean
  /** While open: when its time began and ends, in milliseconds since the epoch. */
  start?: number
  finish?: number
}

export const storedPosters = listOf(
  record<PosterSlot>(
    { isOpen: flag, image: text, idOrvika: number() },
    { openInOrvika: flag, start: number(), finish: number() },
  ),
)
