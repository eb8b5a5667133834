import { coin, icon } from '../kit/icons.ts'
import type { Family } from '../workshop/family.ts'

export default {
  images: {
    coinIcon: () => icon(coin(), 60),
  },
} satisfies Family
