import { Image, StyleSheet, Text, View } from 'react-native'
import { t } from '../../core/language'
import { dollarsRender } from '../../core/money'
import { useAppSelector } from '../../core/store'
import { Moving } from '../../platform/Moving'
import { images } from '../../resources/images'
import { metrics } from '../../resources/metrics'
import { PlateButton, TextButton } from '../../ui/dialogs/buttons'
import { Headline } from '../../ui/dialogs/Headline'
import { Rays, SideLamps } from '../../ui/dialogs/light'
import { texts } from '../../ui/texts'
import { CloseButton } from '../../ui/widgets/CloseButton'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'
import { oldSafeRewards } from './oldSafeReward'
import type { StreetSafeDialog } from './streetSafe'

type Stage = Extract<StreetSafeDialog, { name: 'oldSafe' }>['stage']

type Props = DialogProps & {
  stage: Stage | undefined
  onUnlock: () => void
  onTake: () => void
  onWatchVideo: () => void
}

const titles = { filling: 'dialFullScale', locked: 'gotKeyToSafe', open: 'youReceived' } as const

/** A safe that opens once it is full, pays a reward and grows. */
export const OldSafeModal = ({ visible, onClose, stage = 'filling', onUnlock, ...rewards }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={t(titles[stage])} image={images.cinemaBg} silent>
    <SideLamps style={styles.lamps} />
    {stage === 'open' && <CloseButton isInCorner />}
    <View style={styles.column}>
      {stage === 'open' ? (
        <Open {...rewards} />
      ) : (
        <>
          <Headline size={26} lines={3}>
            {t(titles[stage])}
          </Headline>
          <Moving poses={stage === 'locked' ? rattle : []} duration={1600} loops>
            <Image source={images.safeClosed} resizeMode="contain" style={styles.closed} />
          </Moving>
          {stage === 'locked' ? (
            <Key onUnlock={onUnlock} />
          ) : (
            <PlateButton face="saveProgressBtn" title={t('nowUpgrade')} width={240} height={64} />
          )}
        </>
      )}
    </View>
  </Dialog>
)

const Key = ({ onUnlock }: { onUnlock: () => void }) => (
  <>
    <PlateButton face="saveProgressBtn" title={t('openSafe')} width={240} height={64} onPress={onUnlock} />
    <TextButton title={t('openLater')} />
  </>
)

function Open({ onTake, onWatchVideo }: Pick<Props, 'onTake' | 'onWatchVideo'>) {
  const safe = useAppSelector(state => state.cinema)
  const multiplier = useAppSelector(state => state.app.remoteConfig.safe_dollars_by_ad_multiplicator)
  const hasFreeReward = useAppSelector(state => !!state.app.remoteConfig.safe_screen_free_button)
  const { free, byVideo, factor } = oldSafeRewards(safe, multiplier)
  return (
    <>
      <View style={styles.light}>
        <Rays size={SAFE * 1.2} />
        <Moving poses={burst} duration={420} pace="ease-out">
          <Image source={images.safeOpened} resizeMode="contain" style={styles.open} />
        </Moving>
      </View>
      <View style={styles.offers}>
        {hasFreeReward && (
          <View style={styles.offer}>
            <Image source={images.dollar} resizeMode="contain" style={styles.notes} />
            <Text style={styles.amount}>{dollarsRender(free)}</Text>
            <PlateButton
              face="neonBlueSmall"
              title={t('getReward')}
              label={`${t('getReward')}: ${dollarsRender(free)}`}
              width={BUTTON}
              onPress={onTake}
            />
          </View>
        )}
        <View style={styles.offer}>
          <Image source={images.someDollars} resizeMode="contain" style={styles.notes} />
          <Text style={styles.amount}>{dollarsRender(byVideo)}</Text>
          <View style={styles.badge}>
            <Image source={images.bonusBg} style={styles.badgeFace} />
            <Text style={styles.factor}>x{factor}</Text>
          </View>
          <PlateButton
            face="neonRedSmall"
            title={t('getReward')}
            label={`${t('getReward')}: ${dollarsRender(byVideo)}, ${t('watchVideoBtn')}`}
            width={BUTTON}
            inset={14}
            leftIconInTitle={images.youtubeRed}
            leftIconInTitleStyles={styles.video}
            onPress={onWatchVideo}
          />
        </View>
      </View>
    </>
  )
}

const rattle = [{}, { at: 0.7 }, { at: 0.76, turn: -4 }, { at: 0.82, turn: 4 }, { at: 0.88, turn: -4 }, {}]
const burst = [{ scale: 0.6, opacity: 0.4 }, { at: 0.6, scale: 1.1 }, {}]

const SAFE = Math.min(metrics.width * 0.8, metrics.height * 0.42)
const BUTTON = Math.min(160, metrics.width * 0.43)

const styles = StyleSheet.create({
  lamps: { top: '12%', bottom: '12%' },
  column: { width: metrics.width, paddingHorizontal: 30, alignItems: 'center', gap: 22 },
  closed: { width: SAFE * 0.6, height: SAFE * 0.6 },
  light: { width: SAFE, height: SAFE, alignItems: 'center', justifyContent: 'center' },
  open: { width: SAFE, height: SAFE },
  offers: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  offer: { alignItems: 'center', gap: 6 },
  notes: { width: 72, height: 52 },
  amount: { ...texts.label, fontSize: 22 },
  badge: { position: 'absolute', top: -10, right: 6, width: 48, height: 48 },
  badgeFace: { width: 48, height: 48 },
  factor: { ...texts.label, position: 'absolute', alignSelf: 'center', lineHeight: 48 },
  video: { width: 28, height: 22, marginRight: 6 },
})
