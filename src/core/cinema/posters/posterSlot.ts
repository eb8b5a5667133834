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
