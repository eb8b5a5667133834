import { StyleSheet } from 'react-native'
import { t } from '../../core/language'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { Moving } from '../../platform/Moving'
import { colors } from '../../resources/colors'
import { Headline } from '../../ui/dialogs/Headline'
import { Passing } from '../../ui/dialogs/Passing'
import { texts } from '../../ui/texts'
import { Dialog, type DialogProps } from '../../ui/widgets/Dialog'

const pop = [{ scale: 0.5 }, { at: 0.55, scale: 1.15 }, { scale: 1 }]

/** A short praise. */
export const GoodJobModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('excellent')}>
    <Passing milliseconds={2700}>
      <Moving poses={pop} duration={450} pace="ease-out" style={styles.headline}>
        <Headline size={44} style={styles.title}>{`${t('excellent')}!`}</Headline>
      </Moving>
      <FitText style={styles.text}>{t('goodJob')}</FitText>
      <Animation source="goodJob" autoPlay loop style={styles.applause} />
    </Passing>
  </Dialog>
)

const styles = StyleSheet.create({
  headline: { alignSelf: 'stretch' },
  title: { color: colors.lightYellow1 },
  text: { ...texts.label, marginTop: 6, fontSize: 20 },
  applause: { width: 310, height: 310, marginTop: 10 },
})
