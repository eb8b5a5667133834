import { StyleSheet } from 'react-native'
import { useAppSelector } from '../core/store'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { PlateButton } from '../ui/dialogs/buttons'

type Props = {
  face: ImageKey
  title: string
  price: number
  width: number
  height?: number
  isWaiting: boolean
  /** Presses for which the coins did not reach: it shakes its head at each. */
  refusals: number
  onPress: () => void
}

const no = [{ x: 0 }, { x: -8 }, { x: 7 }, { x: -5 }, { x: 3 }, { x: 0 }]

/** Sells something for coins. Where they are short, the price is red. */
export function CoinButton({ price, refusals, ...button }: Props) {
  const isAffordable = useAppSelector(state => state.levels.coins >= price)
  return (
    <Moving poses={refusals ? no : []} round={refusals} duration={420} pace="ease-out">
      <PlateButton
        {...button}
        inset={12}
        rightIconInTitle={images.coinIcon}
        rightIconInTitleStyles={styles.coin}
        rightCostText={price}
        rightCostTextStyles={[styles.price, !isAffordable && styles.tooMuch]}
      />
    </Moving>
  )
}

const styles = StyleSheet.create({
  coin: { width: 24, height: 24, marginLeft: 4, marginRight: 3 },
  price: { fontSize: 18 },
  tooMuch: { color: colors.quizPink3 },
})
