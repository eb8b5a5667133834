import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../core/language'
import { useModel } from '../../core/useModel'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { images } from '../../resources/images'
import { PlateButton } from '../../ui/dialogs/buttons'
import { texts } from '../../ui/texts'
import { CountdownTo } from '../../ui/widgets/CountdownTo'
import { ceiling } from './sizes'
import { usePartners } from './usePartners'

const drop = [{ y: -ceiling - 60 }, {}]

/** The coins of the day hang from the upper edge, or the clock that leads to the next ones. */
export function GiftLabel() {
  const { dailyGift } = usePartners()
  const stage = useModel(dailyGift, state => state.stage)
  const nextAt = useModel(dailyGift, state => state.nextAt)
  if (stage === 'unknown') return null
  return (
    <Moving poses={drop} duration={350} pace="ease-out" style={styles.place}>
      <Image source={images.yellowLine} resizeMode="stretch" style={styles.line} />
      <View style={styles.label}>
        <View style={styles.left}>
          <Image source={images.leftBonusLabelBg} resizeMode="stretch" style={styles.plate} />
          <FitText style={styles.amount}>{String(dailyGift.coins())}</FitText>
        </View>
        <View style={styles.right}>
          {stage === 'ready' ? (
            <PlateButton
              face="greenGetBtn"
              title={t('getReward')}
              width={123}
              height={36}
              customTitleStyle={styles.get}
              pulses
              onPress={dailyGift.take}
            />
          ) : (
            <NextGift at={nextAt} />
          )}
        </View>
      </View>
      <Image source={images.bonusCoins} resizeMode="contain" style={styles.coins} />
    </Moving>
  )
}

const NextGift = ({ at }: { at: number }) => (
  <>
    <FitText style={styles.until}>{t('toNewBonus')}</FitText>
    <View style={styles.clock}>
      <Image source={images.clockIcon} resizeMode="contain" style={styles.icon} />
      <CountdownTo until={at} label={t('toNewBonus')} numberStyle={styles.digits} />
    </View>
  </>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, alignSelf: 'center', width: 277, height: ceiling + 45 },
  line: { position: 'absolute', bottom: -13, alignSelf: 'center', width: 267.5, height: 26 },
  label: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 2,
    borderTopWidth: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    borderColor: colors.lightBlue40,
    backgroundColor: colors.darkBlue2,
  },
  left: { width: 139.5, justifyContent: 'flex-end', alignItems: 'flex-end' },
  plate: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  amount: { ...texts.label, fontSize: 28, lineHeight: 40, marginRight: 22 },
  right: {
    flex: 1,
    height: 43,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
  },
  get: { fontSize: 20 },
  until: { ...texts.caption, fontSize: 12, lineHeight: 15, color: colors.lightBlue21 },
  clock: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 17, height: 21 },
  digits: { fontSize: 17 },
  coins: { position: 'absolute', left: 4, bottom: -6, width: 74, height: 46 },
})
