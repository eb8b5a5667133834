import { useState } from 'react'
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { getPlatformSize, isPlatformAndroid } from '../core/platformSize'
import { useModel } from '../core/useModel'
import { FitText } from '../platform/FitText'
import { Modal } from '../platform/Modal'
import { Moving } from '../platform/Moving'
import { colors } from '../resources/colors'
import { images } from '../resources/images'
import { stageMargins } from '../resources/stageSize'
import { texts } from '../ui/texts'
import { ImageButton } from '../ui/widgets/ImageButton'
import { PressArea } from '../ui/widgets/PressArea'
import { Bubble } from './Bubble'
import { Choice } from './Choice'
import { cameras } from './cameras'
import type { Intro } from './intro'
import { pictureAddress } from './pictureAddress'
import { scripts } from './scripts'
import { onScreen, unit } from './sizes'

const fadeIn = [{ opacity: 0 }, {}]

/** A part of the story, from its first page to its last. */
export function IntroModal({ intro }: { intro: Intro }) {
  const part = useModel(intro, state => state.part)
  return (
    <Modal visible={!!part} onRequestClose={intro.skip} label={part ? t(`partName${part}`) : undefined}>
      {!!part && (
        <Moving poses={fadeIn} duration={300} style={styles.window}>
          <Page intro={intro} />
          {/* Continue does the same for the keyboard and for screen readers. */}
          <Pressable aria-hidden tabIndex={-1} onPress={intro.tap} style={styles.whole} />
          <View style={styles.stage}>
            <Words intro={intro} />
            <Knock intro={intro} />
            <Choice intro={intro} />
            <Buttons intro={intro} />
          </View>
        </Moving>
      )}
    </Modal>
  )
}

/** Sets off and comes to rest softly. */
const glide = [0.42, 0, 0.58, 1] as const

/** Android draws no picture out of focus while the game runs. */
const blurs = { leaving: 9, arriving: 4 }

function Page({ intro }: { intro: Intro }) {
  const scene = useModel(intro, state => state.scene)
  const script = useModel(intro, state => scripts[state.part ?? 1])
  const turn = useModel(intro, state => state.turn)
  const [isLoading, setIsLoading] = useState(true)
  const { picture = '', camera = 'slowZoomIn' } = script[scene]
  const { zoom, drift = { poses: [], duration: 0 } } = { drift: undefined, ...cameras[camera] }
  const isRunning = turn !== 'arriving'
  return (
    <>
      {isPlatformAndroid() && (
        <Image
          source={{ uri: pictureAddress(script[0].picture ?? '') }}
          blurRadius={14}
          resizeMode="cover"
          style={styles.whole}
        />
      )}
      {isLoading && <ActivityIndicator color={colors.white} style={styles.whole} />}
      <Moving {...zoom} round={scene} pace={glide} isRunning={isRunning} style={styles.whole}>
        <Moving {...drift} round={scene} pace={glide} isRunning={isRunning} style={styles.whole}>
          <Image
            source={{ uri: pictureAddress(picture) }}
            blurRadius={turn && !isPlatformAndroid() ? blurs[turn] : 0}
            resizeMode="cover"
            onLoad={() => setIsLoading(false)}
            style={styles.whole}
          />
        </Moving>
      </Moving>
    </>
  )
}

function Words({ intro }: { intro: Intro }) {
  const { says, in: name } = useModel(intro, ({ part, step }) => scripts[part ?? 1][step])
  return says && name ? <Bubble name={name} text={says} /> : null
}

const shake = [0, ...Array.from({ length: 5 }, () => [1, 0]).flat()].map(turn => ({ turn: 2 * turn - 1 }))

function Knock({ intro }: { intro: Intro }) {
  const isKnocking = useModel(intro, state => state.isKnocking)
  if (!isKnocking) return null
  return (
    <Moving poses={shake} duration={800} style={styles.knock}>
      <Image source={images.knockImage} style={styles.fist} />
    </Moving>
  )
}

function Buttons({ intro }: { intro: Intro }) {
  const isAsking = useModel(intro, state => !!state.choice)
  return (
    <>
      <PressArea label={t('skip')} hitSlop={around} onPress={intro.skip} style={styles.skip}>
        <FitText style={styles.skipText}>{t('skip')}</FitText>
      </PressArea>
      {!isAsking && (
        <ImageButton
          rapid
          background={images.lightBlueBtn}
          title={t('continue')}
          customTitleStyle={styles.goOnText}
          rightIconInTitle={images.rightBlackArrow}
          rightIconInTitleStyles={styles.goOnArrow}
          onPress={intro.tap}
          wrapperStyle={styles.goOnPlace}
          container={styles.goOn}
        />
      )}
    </>
  )
}

const around = { top: 14, bottom: 14, left: 12, right: 12 }
const bottom = getPlatformSize(21.5, 21.5, 42)

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: `${colors.darkBlue15}f5` },
  whole: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  stage: {
    ...StyleSheet.absoluteFill,
    top: stageMargins.top,
    bottom: stageMargins.bottom,
    pointerEvents: 'box-none',
  },
  knock: { position: 'absolute', top: onScreen(150), right: 73 * unit, pointerEvents: 'none' },
  fist: { width: 70.5 * unit, height: 48.5 * unit },
  skip: {
    position: 'absolute',
    left: 20.5 * unit,
    bottom: bottom + 7 * unit,
    minWidth: 95.5 * unit,
    height: 23 * unit,
    paddingHorizontal: 10 * unit,
    borderRadius: 12 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.snow}99`,
  },
  skipText: { ...texts.label, fontSize: 15 * unit, lineHeight: 19 * unit, color: colors.darkBlue26 },
  goOnPlace: { position: 'absolute', right: 19 * unit, bottom },
  goOn: {
    width: 143 * unit,
    height: 37.5 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6 * unit,
  },
  goOnText: { fontSize: 20 * unit, color: colors.darkBlue26, textShadowColor: 'transparent' },
  goOnArrow: { width: 6 * unit, height: 10 * unit },
})
