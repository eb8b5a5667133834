import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { Headline } from '../../ui/dialogs/Headline'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps, useCloseDialog } from '../../ui/widgets/Dialog'
import { PressArea } from '../../ui/widgets/PressArea'

/** Closes by itself after 2.7 seconds. */
type Props = DialogProps

const TIME = 2700
const pop = [{ scale: 0.5 }, { at: 0.55, scale: 1.15 }, { scale: 1 }]

/** A short praise that leaves by itself, or at a tap anywhere. */
export const GoodJobModal = (dialog: Props) => (
  <Dialog {...dialog} label={t('excellent')}>
    <Praise />
  </Dialog>
)

function Praise() {
  const close = useCloseDialog()
  const end = useEffectEvent(close)
  useEffect(() => {
    const timer = setTimeout(() => end(), TIME)
    return () => clearTimeout(timer)
  }, [])
  return (
    <PressArea label={t('continue')} onPress={close} style={styles.all}>
      <Moving poses={pop} duration={450} pace="ease-out" style={styles.headline}>
        <Headline size={44} style={styles.title}>{`${t('excellent')}!`}</Headline>
      </Moving>
      <FitText style={styles.text}>{t('goodJob')}</FitText>
      <Animation source="goodJob" autoPlay loop style={styles.applause} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  all: { width: metrics.width, height: metrics.height, alignItems: 'center', justifyContent: 'center' },
  headline: { alignSelf: 'stretch' },
  title: { color: colors.lightYellow1 },
  text: { ...texts.label, marginTop: 6, fontSize: 20 },
  applause: { width: 310, height: 310, marginTop: 10 },
})
