import type { StoreChest } from '../core/cinema/chests/chestsState'

/** How a chest opens now, and for how much of it. */
export type ChestOffer =
  | { by: 'chest' | 'coins'; count: number }
  /** `isBegun`: some have been watched for it already. */
  | { by: 'videos'; count: number; isBegun: boolean }

/** `chests`: complete ones that wait; `watched`: videos towards the next epic chest. */
export function chestOffer(
  { paymentType, paymentCount }: StoreChest,
  { chests, watched }: { chests: number; watched: number },
): ChestOffer {
  if (chests > 0) return { by: 'chest', count: chests }
  if (paymentType === 'coins') return { by: 'coins', count: paymentCount }
  // The price may have fallen since.
  return { by: 'videos', count: Math.max(1, paymentCount - watched), isBegun: watched > 0 }
}
