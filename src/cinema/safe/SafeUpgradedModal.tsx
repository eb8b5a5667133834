import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { useAppSelector } from '../../core/store'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { CountedNumber } from '../../ui/dialogs/CountedNumber'
import { Headline } from '../../ui/dialogs/Headline'
import { Rays } from '../../ui/dialogs/light'
import { Passing } from '../../ui/dialogs/Passing'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import type { SafePart } from './createSafe'

type Props = DialogProps & { part: SafePart | undefined }

const titles = { capacity: 'safeCapacityUpgrade', security: 'safeSecurityUpgrade' } as const

/** Shows what has been raised. */
export const SafeUpgradedModal = ({ part = 'capacity', ...dialog }: Props) => (
  <Dialog {...dialog} label={t(titles[part])}>
    <Success part={part} />
  </Dialog>
)

function Success({ part }: { part: SafePart }) {
  const { safeLvl, safeSecurity, maxDollarsCount } = useAppSelector(state => state.cinema)
  const isCapacity = part === 'capacity'
  return (
    <Passing milliseconds={3000} gap={24}>
      <View style={styles.title}>
        <Headline lines={2}>{t(titles[part])}</Headline>
      </View>
      <View style={styles.light}>
        <Rays size={metrics.width * 1.1} source={images.raysSquard} />
        <Moving poses={land} duration={520} pace="ease-out" style={styles.emblem}>
          <Image
            source={isCapacity ? images.upgradeSafe : images.shieldAndText}
            resizeMode="contain"
            style={styles.face}
          />
          <Text style={[styles.level, !isCapacity && styles.onShield]}>
            {`${t('level')} ${isCapacity ? safeLvl : safeSecurity}`}
          </Text>
        </Moving>
      </View>
      {isCapacity && <CountedNumber to={maxDollarsCount} format={dollarsRender} style={styles.amount} />}
    </Passing>
  )
}

const land = [{ scale: 0.3, opacity: 0 }, { at: 0.6, scale: 1.15 }, {}]
const EMBLEM = metrics.width * 0.6

const styles = StyleSheet.create({
  title: { alignSelf: 'stretch', zIndex: 1, paddingHorizontal: 20 },
  light: { width: EMBLEM, height: EMBLEM },
  emblem: { width: EMBLEM, height: EMBLEM, alignItems: 'center', justifyContent: 'center' },
  face: { ...StyleSheet.absoluteFill, width: EMBLEM, height: EMBLEM },
  level: { ...texts.label, fontSize: 20 },
  onShield: { marginBottom: EMBLEM * 0.14 },
  amount: { ...texts.label, fontSize: 38 },
})
