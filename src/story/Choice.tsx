import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { useModel } from '../core/useModel'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { texts } from '../ui/texts'
import type { Intro } from './intro'
import { type Answer, answers, scripts } from './scripts'
import { unit } from './sizes'

const fadeIn = [{ opacity: 0 }, {}]
const fadeOut = [{}, { opacity: 0 }]
const pulse = [{}, { scale: 1.05 }, {}, { scale: 1.05 }, {}]

/** The player's two answers. */
export function Choice({ intro }: { intro: Intro }) {
  const choice = useModel(intro, state => state.choice)
  const nudges = useModel(intro, state => state.nudges)
  const asks = useModel(intro, ({ part, scene }) => (part ? scripts[part][scene].asks : undefined))
  if (!choice || !asks) return null
  return (
    <Moving poses={choice === 'open' ? fadeIn : fadeOut} duration={300} style={styles.row}>
      <Image source={images.selectBg} style={styles.plate} />
      {asks.map(answer => (
        <Moving key={answer} poses={nudges ? pulse : []} round={nudges} duration={960} pace="ease-in-out">
          <AnswerButton answer={answer} onPress={() => intro.answer(answer)} />
        </Moving>
      ))}
    </Moving>
  )
}

function AnswerButton({ answer, onPress }: { answer: Answer; onPress: () => void }) {
  const [isPressed, setIsPressed] = useState(false)
  const { icon, label } = answers[answer]
  return (
    <Pressable
      role="button"
      aria-label={t(label)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
      style={styles.answer}
    >
      <View style={styles.key}>
        <Image source={isPressed ? images.choiceBgHover : images.choiceBgDefault} style={styles.plate} />
        <Image source={images[icon]} style={styles.icon} />
      </View>
      <FitText style={styles.label}>{t(label)}</FitText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 100 * unit,
    alignSelf: 'center',
    width: 214.5 * unit,
    height: 132.5 * unit,
    paddingHorizontal: 10 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  plate: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  answer: { width: 95 * unit, alignItems: 'center', gap: 4 * unit, borderRadius: 14 },
  key: { width: 64.5 * unit, height: 66 * unit, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40 * unit, height: 40 * unit },
  label: { ...texts.label, fontSize: 15 * unit, lineHeight: 19 * unit },
})
