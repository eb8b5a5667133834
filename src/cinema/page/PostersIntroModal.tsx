import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { panelCorner } from '../../ui/widgets/Panel'
import { PressArea } from '../../ui/widgets/PressArea'

/** Why posters pay, and on request how they are opened. */
export function PostersIntroModal({ visible, onClose }: DialogProps) {
  const [hasGuide, setHasGuide] = useState(false)
  return (
    <>
      <Dialog visible={visible} onClose={onClose} label={t('orvikaTutorialModalTitle')}>
        <Intro onGuide={() => setHasGuide(true)} />
      </Dialog>
      <Dialog
        visible={visible && hasGuide}
        onClose={() => setHasGuide(false)}
        label={t('guideTitel')}
        image={images.bgChestOpen}
      >
        <Guide />
      </Dialog>
    </>
  )
}

const Intro = ({ onGuide }: { onGuide: () => void }) => (
  <View style={styles.sign}>
    <Image source={images.bgOrvikaIntroModal} resizeMode="stretch" style={styles.face} />
    <CloseButton style={panelCorner} />
    <Headline size={28}>{t('orvikaTutorialModalTitle')}</Headline>
    <FitText lines={2} style={styles.message}>
      {t('orvikaTutorialModalDescr')}
    </FitText>
    <View style={styles.box}>
      <FitText lines={3} style={texts.explanation}>
        {t('orvikaTutorialModalBlockDescr')}
      </FitText>
      <Image source={images.orvikaArrowCoins} resizeMode="contain" style={styles.exchange} />
    </View>
    <PressArea onPress={onGuide} style={styles.question}>
      <Image source={images.infoPosters} style={styles.info} />
      <FitText style={styles.link}>{t('orvikaTutorialModalInfo')}</FitText>
    </PressArea>
    <Done title={t('letsStart')} />
  </View>
)

const Done = ({ title }: { title: string }) => (
  <PlateButton face="roundedBlueBtn" title={title} width={190} height={58} />
)

const steps = [
  {
    picture: images.orvikaLogoIntroOrvika,
    number: images.neon1,
    text: 'guidStep1',
    arrow: images.arrowRight,
  },
  { picture: images.posterIntroOpened, number: images.neon2, text: 'guidStep2', arrow: images.arrowLeft },
  { picture: images.nortavelLogoIntroOrvika, number: images.neon3, text: 'guidStep3' },
] as const

const Guide = () => (
  <View style={styles.guide}>
    <Image source={images.posterIntro} resizeMode="contain" style={styles.poster} />
    <Headline size={26} lines={2}>
      {t('guideTitel')}
    </Headline>
    {steps.map(step => (
      <View key={step.text} style={styles.step}>
        <Image source={step.picture} resizeMode="contain" style={styles.place} />
        <Image source={step.number} resizeMode="contain" style={styles.number} />
        <View style={styles.words}>
          <FitText lines={4} style={styles.text}>
            {t(step.text)}
          </FitText>
          {'arrow' in step && <Image source={step.arrow} resizeMode="contain" style={styles.arrow} />}
        </View>
      </View>
    ))}
    <Done title={t('ok')} />
  </View>
)

const WIDTH = Math.min(350, metrics.width * 0.94)

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  sign: {
    width: WIDTH,
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 34,
    paddingTop: 40,
    paddingBottom: 42,
  },
  message: { ...texts.message, fontSize: 18, lineHeight: 23 },
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 18,
    backgroundColor: `${colors.darkBlue18}66`,
  },
  exchange: { width: 204, height: 64 },
  question: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  info: { width: 18, height: 18 },
  link: { ...texts.label, fontSize: 16, textDecorationLine: 'underline', color: colors.lightBlue3 },
  guide: { width: WIDTH, alignItems: 'center', gap: metrics.height < 700 ? 8 : 16 },
  poster: { width: 72, height: 88 },
  step: { alignSelf: 'stretch', minHeight: 96, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  place: { width: 66, height: 76 },
  number: { width: 38, height: 48, marginTop: 12 },
  words: { flex: 1 },
  text: { ...texts.label, fontSize: 16, lineHeight: 20 },
  arrow: { width: 48, height: 32, alignSelf: 'center' },
})
