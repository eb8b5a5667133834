import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'

type Props = {
  price: number
  width: number
  /** The back end is asked for the coins. */
  isPaying: boolean
  /** Nothing happens where the coins are short; else `onPress` deals with it. */
  isStrict?: boolean
  onPress: () => void
}

/** Raises something for coins. */
export function CoinsButton({ price, width, isPaying, isStrict, onPress }: Props) {
  const isAffordable = useAppSelector(state => state.levels.coins >= price)
  return (
    <PlateButton
      face={isAffordable ? 'neonBlueSmall' : 'neonNotLight'}
      title={String(price)}
      label={`${t('coins')}: ${price}`}
      width={width}
      inset={14}
      disabled={isStrict && !isAffordable}
      isWaiting={isPaying}
      leftIconInTitle={images.coinIcon}
      leftIconInTitleStyles={coin}
      onPress={onPress}
    />
  )
}

const coin = { width: 28, height: 28, marginRight: 6 }
