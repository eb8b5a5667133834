import { useEffect } from 'react'
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native'
import { sendEvent } from '../../core/analytics'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton } from '../../ui/dialogs/buttons'
import { SideLamps } from '../../ui/dialogs/light'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog } from '../../ui/widgets/Dialog'
import { prizeCards } from './cards'
import type { CardRun } from './run'

/** Everything that the run has won; closing it leaves the prizes on the table. */
export function CardGameGiftModal({ run }: { run: CardRun }) {
  const isTaking = useModel(run, state => state.isTaking)
  useEffect(() => {
    if (isTaking) sendEvent('card_game_gift_modal_show')
  }, [isTaking])
  return (
    <Dialog visible={isTaking} onClose={run.hidePrizes} label={t('reward')} image={images.cinemaBg}>
      <SideLamps style={styles.lamps} />
      <Gifts run={run} />
    </Dialog>
  )
}

const arrive = [{ scale: 0.3, opacity: 0 }, { at: 0.6, scale: 1.12 }, {}]

function Gifts({ run }: { run: CardRun }) {
  const rewards = useModel(run, state => state.rewards)
  return (
    <>
      <CloseButton />
      <ScrollView style={styles.list} contentContainerStyle={styles.gifts}>
        {rewards.map((value, index) => {
          const { image, title } = prizeCards[value]
          return (
            <Moving key={index} poses={arrive} duration={380} delay={90 * index} style={styles.gift}>
              <Image source={images.giftSmallShape} style={styles.frame} />
              <Image source={images[image]} resizeMode="contain" style={styles.sign} />
              {title ? <Text style={styles.worth}>{title}</Text> : null}
            </Moving>
          )
        })}
      </ScrollView>
      <View style={styles.buttons}>
        <PlateButton
          face="roundedBlueBtn"
          title={t('takeReward')}
          width={210}
          height={52}
          onPress={run.takePrizes}
        />
        {run.form !== 'board' && (
          <PlateButton
            face="roundedGreenRedBtn"
            title={t('getAndPlayMore')}
            width={270}
            height={52}
            customTitleStyle={styles.besideVideo}
            onPress={run.takePrizesAndPlayOn}
          />
        )}
      </View>
    </>
  )
}

const TILE = Math.min(140, metrics.width / 2.6)

const styles = StyleSheet.create({
  lamps: { top: '15%', bottom: '15%' },
  list: { flexGrow: 0, flexShrink: 1, marginVertical: 14, width: metrics.width - 50 },
  gifts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  gift: { width: TILE, height: TILE * 0.92, alignItems: 'center', justifyContent: 'center' },
  frame: { position: 'absolute', width: TILE, height: TILE * 0.92 },
  sign: { width: TILE * 0.34, height: TILE * 0.28 },
  worth: { ...texts.label, fontSize: TILE * 0.14, marginTop: 2 },
  buttons: { alignItems: 'center', gap: 16 },
  besideVideo: { marginLeft: 34, fontSize: 18 },
})
