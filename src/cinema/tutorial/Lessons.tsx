import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Modal } from '../../platform/Modal'
import { images } from '../../resources/images'
import { stageMargins } from '../../resources/stageSize'
import type { TextKey } from '../../resources/translations'
import { texts } from '../../ui/texts'
import { PressArea } from '../../ui/widgets/PressArea'
import { play } from '../page/sizes'
import { VariantPicker } from '../page/VariantPicker'
import { useHub } from '../useHub'
import { Adviser, AdviserBeside } from './Adviser'
import { Guest } from './Guest'
import { Spotlight, usePlace } from './Spotlight'
import type { Lesson, Press } from './steps'

/** Of the lit controls, for screen readers. */
const names: Record<Press, TextKey> = {
  playLevel: 'play',
  upgradeTicketOffice: 'ticketOffice',
  chooseWing: 'upgrade',
  startBooster: 'boostPrice',
  turn: 'go',
}

/** What a new player is told on the street. It takes every touch, and the back button ends no lesson. */
export function Lessons() {
  const lesson = useModel(useHub().tutorial, state => state.lesson)
  const text = lesson?.text && t(lesson.text)
  return (
    <Modal visible={!!lesson} onRequestClose={() => {}} label={text}>
      {lesson && text && <Words key={text} lesson={lesson} text={text} />}
      {lesson?.isGuest && <Guest />}
      {lesson?.isSilent && <Everywhere />}
    </Modal>
  )
}

function Words({ lesson: { on, press, money }, text }: { lesson: Lesson; text: string }) {
  const { tutorial, picker } = useHub()
  const place = usePlace(on)
  if (on && place === undefined) return null
  if (!place)
    // Where the control is missing, the lesson goes on without it.
    return (
      <>
        <Image source={images.trainingBgFull} resizeMode="stretch" style={styles.everywhere} />
        <Adviser text={text} money={money} />
        <Everywhere />
      </>
    )
  return (
    <>
      {!press && <Everywhere />}
      <Spotlight place={place} label={press && t(names[press])} onPress={press && tutorial.press} />
      <AdviserBeside text={text} place={place} />
      {on === 'looks' && (
        // It can be used at once, so it comes up out of the street.
        <View style={{ position: 'absolute', left: place.x, top: place.y }}>
          <VariantPicker picker={picker} />
        </View>
      )}
      {press === 'startBooster' && <Skip />}
    </>
  )
}

const Everywhere = () => (
  <PressArea rapid label={t('continue')} onPress={useHub().tutorial.press} style={styles.everywhere} />
)

function Skip() {
  const { tutorial } = useHub()
  const isOffered = useAppSelector(state => !!state.app.remoteConfig.skip_on_boost_intro)
  if (!isOffered) return null
  return (
    <View style={styles.skip}>
      <PressArea onPress={tutorial.skipBooster} style={styles.quiet}>
        <FitText style={styles.underlined}>{t('skip')}</FitText>
      </PressArea>
    </View>
  )
}

const styles = StyleSheet.create({
  everywhere: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', outlineWidth: 0 },
  skip: {
    position: 'absolute',
    // Between the words on Play and those above it, which show through.
    bottom: stageMargins.bottom + play.bottom + play.height - 21,
    width: '100%',
    alignItems: 'center',
  },
  quiet: { paddingHorizontal: 24, paddingVertical: 10 },
  underlined: { ...texts.title, textDecorationLine: 'underline' },
})
