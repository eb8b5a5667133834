import { Image, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { useAppSelector } from '../core/store'
import { useModel } from '../core/useModel'
import { Animation } from '../platform/Animation'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import type { ImageKey } from '../resources/imageKeys'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { texts } from '../ui/texts'
import { PressArea } from '../ui/widgets/PressArea'
import type { WheelIndex } from './prizes'
import { isLow, tabs } from './sizes'
import { useWheels } from './useWheels'

const signs: readonly { wheel: WheelIndex; picture: ImageKey; title: () => string }[] = [
  { wheel: 0, picture: 'wheelBasicTab', title: () => t('mainWheel') },
  { wheel: 1, picture: 'wheelCoinsTab', title: () => t('coins') },
  { wheel: 2, picture: 'wheelGirlsTab', title: () => t('girls') },
  { wheel: 3, picture: 'wheelVipTab', title: () => 'VIP' },
]

/** Leads from wheel to wheel. */
export function Tabs() {
  const { spin, hints, show } = useWheels()
  const active = useModel(spin, state => state.wheel)
  const pointsAtCoins = useModel(hints, state => state.pointsAtCoins && !state.pointsAtMore)
  const hasCardGame = useAppSelector(state => !!state.app.remoteConfig.card_game_visibility)
  const shown = signs.filter(({ wheel }) => wheel !== 2 || hasCardGame)
  return (
    <View role="tablist" style={styles.bar}>
      <Image
        source={isLow ? images.fortuneTabsShape : images.fortuneTabsShapeBig}
        resizeMode="stretch"
        style={styles.ground}
      />
      {shown.map(({ wheel, picture, title }, place) =>
        wheel === active ? (
          <View key={wheel} role="tab" aria-selected aria-label={title()} style={styles.open}>
            <Image source={images.openedTabShape} resizeMode="stretch" style={styles.ground} />
            <View style={styles.sign}>
              <Arrow picture={place > 0 ? 'leftArrowWheelTab' : undefined} />
              <Image source={images[picture]} resizeMode="contain" style={styles.large} />
              <Arrow picture={place < shown.length - 1 ? 'rightArrowWheelTab' : undefined} />
            </View>
            <FitText style={styles.title}>{title()}</FitText>
          </View>
        ) : (
          <PressArea key={wheel} role="tab" label={title()} onPress={() => show(wheel)} style={styles.tab}>
            <Image source={images[picture]} resizeMode="contain" style={styles.small} />
            {wheel === 1 && pointsAtCoins && (
              <Moving poses={appear} duration={300} delay={LEVER_HINT} style={styles.finger}>
                <Animation source="fingerTap" autoPlay loop style={styles.ground} />
              </Moving>
            )}
          </PressArea>
        ),
      )}
    </View>
  )
}

/** One finger at a time: the lever's shows first. */
const LEVER_HINT = 3400
const appear = [{ opacity: 0 }, {}]

const Arrow = ({ picture }: { picture?: ImageKey }) => (
  <View style={styles.arrow}>{picture && <Image source={images[picture]} style={styles.arrow} />}</View>
)

const OPEN = tabs.height * (isLow ? 0.98 : 0.92)

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: metrics.width,
    height: tabs.height,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  open: {
    width: 0.34 * metrics.width,
    height: OPEN,
    alignItems: 'center',
    justifyContent: 'center',
    gap: isLow ? 0 : 4,
  },
  sign: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { width: 11.5, height: 13.5 },
  large: { width: isLow ? 34 : 42, height: isLow ? 34 : 42 },
  title: { ...texts.caption, fontSize: 13, color: colors.white, maxWidth: 0.3 * metrics.width },
  tab: { flex: 1, height: OPEN, alignItems: 'center', justifyContent: 'center' },
  small: { width: 34, height: 34, opacity: 0.9 },
  finger: { position: 'absolute', right: 0, bottom: -4, width: 64, height: 64, pointerEvents: 'none' },
})
