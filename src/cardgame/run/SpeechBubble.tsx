import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { texts } from '../../ui/texts'
import type { CardRun } from './run'
import { BUBBLE, tableWidth, unit } from './sizes'

const grow = [
  { x: -0.3 * tableWidth, y: 0.3 * BUBBLE, scale: 0.3, opacity: 0 },
  { at: 0.6, scale: 1.08 },
  { at: 0.8, scale: 0.98 },
  {},
]

/** What the partner says, or what is to be done while nobody says anything. */
export function SpeechBubble({ run }: { run: CardRun }) {
  const said = useModel(run, state =>
    state.stage === 'idle' && run.form !== 'board' ? 'letsPlay' : state.said,
  )
  const isPlaying = useModel(run, state => state.stage === 'playing')
  const canTake = useModel(run.dealer, state => state.canTake)
  const line = said ?? (isPlaying && (canTake || run.form !== 'shells') ? 'selectCard' : null)
  return (
    <View role="status" style={styles.room}>
      {line && (
        <Moving
          key={line}
          poses={grow}
          duration={400}
          pace="ease-out"
          style={said ? styles.bubble : styles.sign}
        >
          <FitText lines={said ? 2 : 1} style={said ? styles.said : styles.prompt}>
            {t(line)}
          </FitText>
          {said && <Image source={images.commentElement} style={styles.tail} />}
        </Moving>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { width: tableWidth, height: BUBBLE, alignItems: 'center', justifyContent: 'center' },
  bubble: {
    width: '100%',
    height: BUBBLE,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14 * unit,
    backgroundColor: colors.white,
  },
  // Clear of the stars on the wall.
  sign: {
    maxWidth: '100%',
    paddingHorizontal: 14 * unit,
    paddingVertical: 6 * unit,
    borderRadius: 14 * unit,
    backgroundColor: `${colors.darkBlue26}cc`,
  },
  prompt: { ...texts.message, fontSize: 17 * unit, lineHeight: 21 * unit },
  said: { ...texts.message, fontSize: 15 * unit, lineHeight: 18 * unit, color: colors.darkBlue25 },
  tail: { position: 'absolute', left: 12 * unit, bottom: -9 * unit, width: 12 * unit, height: 10 * unit },
})
