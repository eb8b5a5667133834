import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import type { HintKind } from '../../core/levels/levelsState'
import { useAppSelector } from '../../core/store'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { texts } from '../../ui/texts'
import { spentHints } from '../level/spentHints'
import { HintButton } from './HintButton'
import { hintBar, homeBar, isSmall } from './sizes'
import { useLevel, useLevelState } from './useLevel'

const HINTS: readonly HintKind[] = ['halfHint', 'answerHint', 'timeHint']

export function HintBar() {
  const level = useLevel()
  const questionId = useLevelState(state => state.questions[state.current]?.id ?? 0)
  const hints = useAppSelector(state => state.questions.hints)
  const freeUses = useAppSelector(state => state.levels.hints.halfHint)
  const spent = spentHints(hints, questionId)
  return (
    <View role="group" aria-label={t('hints')} style={styles.bar}>
      <Image source={images.hintsFooterBGTop} resizeMode="stretch" style={styles.foot} />
      <View aria-hidden style={styles.sign}>
        <Text style={styles.word}>{t('hints')}</Text>
      </View>
      <View style={styles.hints}>
        {HINTS.map(hint => (
          <HintButton
            key={hint}
            hint={hint}
            disabled={spent[hint] || level.entry.isActorsQuiz}
            freeUses={hint === 'halfHint' ? freeUses : 0}
            onPress={() => level.spendHint(hint)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { width: metrics.width, height: hintBar + homeBar, alignItems: 'center' },
  foot: { position: 'absolute', top: 0, width: '100%', height: 35 },
  // Hangs on the upper edge, between the answers and the middle icon.
  sign: {
    position: 'absolute',
    top: -7,
    height: 18,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 9,
    borderColor: colors.lightBlue14,
    backgroundColor: colors.darkBlue22,
  },
  word: { ...texts.caption, fontSize: 12, lineHeight: 15 },
  hints: {
    width: '100%',
    marginTop: isSmall ? 25 : 31,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
})
