import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, Image, Platform, StyleSheet, Text, View } from 'react-native'
import { sendEvent } from '../core/analytics'
import { t } from '../core/language'
import { getPlatformSize, isPlatformIos } from '../core/platformSize'
import { orvika } from '../core/settings'
import { links } from '../platform/links'
import { Modal } from '../platform/Modal'
import { colors } from '../resources/colors'
import { fonts } from '../resources/fonts'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { hitSlope } from '../resources/theme'
import { PressArea } from '../ui/widgets/PressArea'

type Props = {
  /** `locale` of the `app` slice; the pictures exist in Russian and English. */
  locale: string
  onClose: () => void
}

/** Seconds until the panel can be closed. */
const LENGTH = 8

/**
 * Stands in for a rewarded video that is not available: closing it earns the reward. Show it by mounting it; every
 * showing counts anew.
 */
export function OrvikaAdModal({ locale, onClose }: Props) {
  const [left, setLeft] = useState(LENGTH)
  useEffect(() => sendEvent('orvika_ad_show'), [])
  useEffect(() => {
    if (!left) return
    const timer = setTimeout(() => setLeft(left - 1), 1000)
    return () => clearTimeout(timer)
  }, [left])

  const language = locale === 'ru' ? 'ru' : 'en'
  const openApp = () => {
    links.open(`${orvika.links}/?link=${orvika.site}/?fortuneWheel=main`)
    sendEvent('orvika_ad_link_press')
  }
  return (
    <Modal visible onRequestClose={() => left || onClose()} label="Orvika">
      <View style={styles.panel}>
        <Image source={images.orvikaBg} resizeMode="cover" style={styles.background} />
        <View style={styles.floor} />
        <Image source={images.orvikaLogo} resizeMode="contain" style={styles.logo} />
        <Text style={styles.title}>{t('discountsOnTickets')}</Text>
        <Image source={images[`orvikaWheel_${language}`]} resizeMode="contain" style={styles.wheel} />
        <StoreBadge language={language} onPress={openApp} />
        <PressArea
          label={left ? String(left) : t('close')}
          disabled={left > 0}
          onPress={onClose}
          hitSlop={hitSlope.standardSmallSlope}
          style={styles.close}
        >
          {left ? (
            <Text style={styles.seconds}>{left}</Text>
          ) : (
            <Image source={images.adCloseIcon} style={styles.cross} />
          )}
        </PressArea>
      </View>
    </Modal>
  )
}

function StoreBadge({ language, onPress }: { language: 'ru' | 'en'; onPress: () => void }) {
  const wobble = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const tilt = (toValue: number) =>
      Animated.timing(wobble, {
        toValue,
        duration: 80,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: Platform.OS !== 'web',
      })
    const loop = Animated.loop(Animated.sequence([tilt(1), tilt(-1), tilt(1), tilt(0), Animated.delay(900)]))
    loop.start()
    return () => loop.stop()
  }, [wobble])
  const store = isPlatformIos() ? images[`appStoreBtn_${language}`] : images[`playConsoleBtn_${language}`]
  const rotate = wobble.interpolate({ inputRange: [-1, 1], outputRange: ['-1deg', '1deg'] })
  return (
    <PressArea
      label={isPlatformIos() ? 'App Store' : 'Google Play'}
      role="link"
      hitSlop={hitSlope.standardBigSlope}
      onPress={onPress}
      style={styles.badge}
    >
      <Animated.Image source={store} style={[styles.store, { transform: [{ rotate }] }]} />
    </PressArea>
  )
}

const isNarrow = metrics.width <= 320
const foot = getPlatformSize(20, 20, 50)

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  floor: { position: 'absolute', bottom: 0, width: '100%', height: '40%', backgroundColor: colors.white },
  logo: { width: 94.5, height: 25.5, marginTop: 41 },
  title: {
    marginTop: isNarrow ? 25 : getPlatformSize(35, 35, 40),
    fontFamily: fonts.CCGlyphorLower,
    fontSize: isNarrow ? 23 : 27,
    textAlign: 'center',
    color: colors.white,
  },
  wheel: { flex: 1, width: metrics.width, maxHeight: 433, marginTop: 20, marginBottom: foot + 100 },
  badge: { position: 'absolute', bottom: foot },
  store: { width: 244, height: 95 },
  close: {
    position: 'absolute',
    top: 25,
    right: 25,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.black}80`,
  },
  seconds: { fontFamily: fonts.RubikMedium, fontSize: 13, color: 'white' },
  cross: { width: 12, height: 12 },
})
