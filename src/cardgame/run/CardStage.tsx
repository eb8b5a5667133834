import { StyleSheet, View } from 'react-native'
import { partnerById } from '../../core/cinema/partners/partnerById'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { images } from '../../resources/images'
import { Rays } from '../../ui/dialogs/light'
import { CardTable, useHasCup } from './CardTable'
import { LevelMeter } from './LevelMeter'
import { Partner } from './Partner'
import type { CardRun } from './run'
import { SpeechBubble } from './SpeechBubble'
import { cardsFloor, meterWidth, stageHeight, tableHeight, tableWidth, unit } from './sizes'

/** The partner beside the cards. */
export function CardStage({ run }: { run: CardRun }) {
  const maxLevel = useAppSelector(state => partnerById(run.partnerId)(state)?.maxLevel ?? 1)
  const mayMeasure = useAppSelector(state => !!state.app.remoteConfig.card_game_rate)
  const hasMeter = useModel(run, state => state.hasMeter) && mayMeasure && run.form !== 'board'
  const level = useModel(run, state => state.level)
  return (
    <View style={styles.stage}>
      {useHasCup(run) && (
        <View style={styles.light}>
          <Rays size={RAYS} source={images.cupShape} />
        </View>
      )}
      <Partner run={run} />
      <View style={styles.column}>
        <SpeechBubble run={run} />
        <CardTable run={run} />
      </View>
      <View style={styles.side}>
        {hasMeter && (
          <View style={styles.meter}>
            <LevelMeter level={level} maxLevel={maxLevel} onGone={run.hideMeter} />
          </View>
        )}
      </View>
    </View>
  )
}

const RAYS = 400 * unit

const styles = StyleSheet.create({
  stage: {
    height: stageHeight,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    // Prizes and pies fly over what stands below.
    zIndex: 1,
  },
  // Around the cup, behind everybody.
  light: {
    position: 'absolute',
    right: meterWidth + tableWidth / 2,
    bottom: cardsFloor + 0.62 * tableHeight,
    width: 0,
    height: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  column: { alignItems: 'center', gap: 12 * unit, marginBottom: cardsFloor },
  side: {
    width: meterWidth,
    height: tableHeight,
    marginBottom: cardsFloor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  meter: { transform: [{ scale: (tableHeight / 311.5) * 0.98 }] },
})
