import { members, number } from '../../readers'

export type WalletRecord = {
  /** Dollars keep their fractions; screens show the whole part. */
  totalDollarsCount: number
  /** Dollars won in the quiz and not yet paid out at the cinema. */
  totalEarnedInLevels: number
  /** Milliseconds since the epoch; 0 before the first credit. */
  lastEarningsAt: number
  /** Part of the stored record; nothing reads it. */
  levelDollarPay: number
}

export const initialWallet: WalletRecord = {
  totalDollarsCount: 100,
  totalEarnedInLevels: 0,
  lastEarningsAt: 0,
  levelDollarPay: 80,
}

const storedWallet = members<WalletRecord>({
  totalDollarsCount: number(0),
  totalEarnedInLevels: number(0),
  lastEarningsAt: number(0),
  levelDollarPay: number(0),
})

export const restoreWallet = (stored: unknown): WalletRecord => ({
  ...initialWallet,
  ...storedWallet(stored),
})
