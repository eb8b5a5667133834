import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { closeScreen } from '../../core/navigation'
import { createScreenWorld } from '../../core/screenWorld'
import { useAppDispatch, useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { videos } from '../../rewards/videos'
import { Headline } from '../../ui/dialogs/Headline'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { createSafe } from './createSafe'
import { FloatingSafe } from './FloatingSafe'
import { SafeDialogs } from './SafeDialogs'
import { CapacityRow, SecurityRow } from './SafeRows'
import { isFull, nextStep, safeHint } from './safeSteps'

/** Where the dollars are kept: the player makes room for more of them here. */
export function SafeScreen() {
  const dispatch = useAppDispatch()
  const [safe] = useState(() => createSafe({ ...dispatch(createScreenWorld()), videos }))
  useEffect(() => safe.end, [safe])

  const cinema = useAppSelector(state => state.cinema)
  const logic = useAppSelector(state => state.app.remoteConfig.safe_logic)
  const isSecurityNew = useModel(safe, state => state.isSecurityNew)
  const works = useModel(safe, state => state.works)
  const canRaise = !!nextStep(cinema, logic)
  const hint = works ? null : safeHint(cinema, logic, isSecurityNew)
  return (
    <View style={styles.screen}>
      <Image source={images.bgChestOpen} resizeMode="stretch" style={styles.back} />
      <CloseButton isInCorner onPress={closeScreen} />
      <View style={styles.column}>
        <FloatingSafe type={cinema.safeType} works={works} />
        <View style={styles.words}>
          <Headline size={30}>{t(`safeName${cinema.safeType as 1 | 2 | 3}`)}</Headline>
          {isFull(cinema) && (canRaise || cinema.safeType < 3) ? (
            <FitText lines={2} style={styles.warning}>
              {t(canRaise ? 'safeOverflow' : 'safeOverflowSecurity')}
            </FitText>
          ) : (
            <View style={styles.held}>
              <Image source={images.dollar} style={styles.note} />
              <FitText style={texts.label}>{dollarsRender(cinema.totalDollarsCount)}</FitText>
            </View>
          )}
        </View>
        <CapacityRow
          canRaise={canRaise}
          isPointedAt={hint === 'capacity'}
          onInfo={() => safe.dialogs.open({ name: 'kinds' })}
          onUpgrade={() => safe.offer('capacity')}
        />
        <SecurityRow
          isPointedAt={hint === 'security'}
          onInfo={() => safe.dialogs.open({ name: 'securityInfo' })}
          onUpgrade={() => safe.offer('security')}
        />
      </View>
      <SafeDialogs safe={safe} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: colors.darkBlue14 },
  back: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.height * 0.013,
    paddingBottom: metrics.height * 0.04,
  },
  words: { width: metrics.width * 0.9, height: 84, alignItems: 'center' },
  held: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  note: { width: 34, height: 21 },
  warning: { ...texts.message, fontSize: 17, lineHeight: 21, color: colors.quizPink3 },
})
