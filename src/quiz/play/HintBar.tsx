import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import type { HintKind } from '../../core/levels/levelsState'
import { useAppSelector } from '../../core/store'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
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
  hints: {
    width: '100%',
    marginTop: isSmall ? 18 : 30,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
})
