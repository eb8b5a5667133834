import { useEffect } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { sendEvent } from '../core/analytics'
import { i18n, t } from '../core/language'
import { getPlatformSize, isPlatformIos } from '../core/platformSize'
import { orvika } from '../core/settings'
import { FitText } from '../platform/FitText'
import { links } from '../platform/links'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { texts } from '../ui/texts'
import { hitSlope } from '../ui/theme'
import { Dialog, type DialogProps, useCloseDialog } from '../ui/widgets/Dialog'
import { PressArea } from '../ui/widgets/PressArea'
import { LateCloseButton, useSecondsLeft } from './LateCloseButton'

const wobble = [{ turn: -1 }, { turn: 1 }, { turn: -1 }]

/** The game's own promotion of the Orvika app. It earns what a video would have earned, so it stays for a while. */
export function OrvikaAdModal({ visible, onClose }: DialogProps) {
  const secondsLeft = useSecondsLeft(visible)
  useEffect(() => {
    if (visible) sendEvent('orvika_ad_show')
  }, [visible])
  return (
    <Dialog
      visible={visible}
      onClose={() => secondsLeft || onClose()}
      label={t('discountsOnTickets')}
      image={images.orvikaBg}
      silent
    >
      <Promotion secondsLeft={secondsLeft} />
    </Dialog>
  )
}

function Promotion({ secondsLeft }: { secondsLeft: number }) {
  const close = useCloseDialog()
  const language = i18n.locale === 'ru' ? 'ru' : 'en'
  const openApp = () => {
    links.open(`${orvika.links}/?link=${orvika.site}/?fortuneWheel=main`)
    sendEvent('orvika_ad_link_press')
  }
  return (
    <View style={styles.column}>
      <Image source={images.orvikaLogo} resizeMode="contain" style={styles.logo} />
      <FitText style={styles.text}>{t('discountsOnTickets')}</FitText>
      <Image source={images[`orvikaWheel_${language}`]} resizeMode="contain" style={styles.wheel} />
      <PressArea
        role="link"
        label={isPlatformIos() ? 'App Store' : 'Google Play'}
        hitSlop={hitSlope.standardBigSlope}
        onPress={openApp}
      >
        <Moving poses={wobble} duration={600} loops>
          <Image
            source={images[`${isPlatformIos() ? 'appStoreBtn' : 'playConsoleBtn'}_${language}`]}
            style={styles.badge}
          />
        </Moving>
      </PressArea>
      <LateCloseButton secondsLeft={secondsLeft} onPress={close} style={styles.close} />
    </View>
  )
}

const isSmall = metrics.width <= 320

const styles = StyleSheet.create({
  column: {
    width: metrics.width,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 41,
    paddingBottom: getPlatformSize(20, 20, 50),
  },
  logo: { width: 126, height: 34 },
  text: { ...texts.message, fontSize: isSmall ? 23 : 27, lineHeight: isSmall ? 29 : 34 },
  wheel: { flexShrink: 1, width: metrics.width, height: 433 },
  badge: { width: 244, height: 95 },
  close: { position: 'absolute', top: 25, right: 25 },
})
