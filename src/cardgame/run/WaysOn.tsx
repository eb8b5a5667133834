import { StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useAppSelector } from '../../core/store'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { continuePrice, waysOn } from './rules'
import type { CardRun } from './run'
import { ACTIONS } from './sizes'

const appear = [{ scale: 0.6, opacity: 0 }, { at: 0.7, scale: 1.07 }, {}]

/** Between the cards and the prizes: how the run can go on. */
export function WaysOn({ run }: { run: CardRun }) {
  const stage = useModel(run, state => state.stage)
  return (
    <View style={styles.row}>
      {stage === 'busted' && (
        <Moving poses={appear} duration={300} pace="ease-out" style={styles.buttons}>
          <AfterBust run={run} />
        </Moving>
      )}
      {stage === 'resting' && (
        <Moving poses={appear} duration={380} pace="ease-out" style={styles.buttons}>
          <PlateButton
            face="restartGreenBtn"
            title={t('continueCards')}
            width={WHOLE}
            height={48}
            pulses
            onPress={run.playNext}
          />
        </Moving>
      )}
    </View>
  )
}

function AfterBust({ run }: { run: CardRun }) {
  const config = useAppSelector(state => state.app.remoteConfig)
  const startedBy = useModel(run, state => state.startedBy)
  const wins = useModel(run, state => state.wins)
  const level = useModel(run, state => state.level)
  const way = waysOn(run.form, config, startedBy, wins)
  const coins = {
    leftIconInTitle: images.coinIcon,
    leftIconInTitleStyles: styles.coin,
    leftCostText: continuePrice(run.form, config, level),
    leftCostTextStyles: styles.price,
  }
  if (way === 'coins')
    return (
      <PlateButton
        {...coins}
        face="blueBtnWithLeft"
        title={t('continue')}
        width={WHOLE}
        height={46}
        inset={14}
        onPress={run.goOnForCoins}
      />
    )
  if (way === 'video')
    return (
      <PlateButton
        face="blueSmallBtnWithAd"
        title={t('continue')}
        width={WHOLE}
        height={46}
        customTitleStyle={styles.besideVideo}
        onPress={run.goOnByVideo}
      />
    )
  const isStep = way === 'videoOrStep'
  return (
    <>
      <PlateButton
        face={isStep ? 'restartGreenBtn' : 'blueBtn'}
        title={t(isStep ? 'onceMore' : 'continue')}
        width={HALF}
        height={48}
        inset={10}
        customTitleStyle={styles.half}
        rightIconInTitle={isStep ? images.darkAdIcon : images.redYouTube}
        rightIconInTitleStyles={styles.video}
        onPress={run.goOnByVideo}
      />
      <PlateButton
        {...coins}
        face="blueContinueBtn"
        title={t('continue')}
        width={HALF}
        height={48}
        inset={10}
        customTitleStyle={styles.half}
        onPress={isStep ? run.buyStep : run.goOnForCoins}
      />
    </>
  )
}

const WHOLE = 210
const HALF = Math.min(190, (metrics.width - 34) / 2)

const styles = StyleSheet.create({
  row: { height: ACTIONS, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: 10 },
  coin: { width: 25, height: 25, marginRight: 3 },
  price: { ...texts.label, marginRight: 8 },
  besideVideo: { marginLeft: 32 },
  half: { fontSize: 16 },
  video: { width: 22, height: 19, marginLeft: 6 },
})
