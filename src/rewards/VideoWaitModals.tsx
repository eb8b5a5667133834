import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { metrics } from '../resources/metrics'
import { PlateButton, TextButton } from '../ui/dialogs/buttons'
import { Headline } from '../ui/dialogs/Headline'
import { texts } from '../ui/texts'
import { Dialog, type DialogProps } from '../ui/widgets/Dialog'

/** The video service takes its time; the player need not wait for it. */
export const VideoLoadingModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('loading')}>
    <Wait title={t('loading')} text={t('videoInProgress')} isTurning>
      <TextButton title={t('seeLater')} />
    </Wait>
  </Dialog>
)

/** The video service has not answered. */
export const NoVideoModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('noMatchingVideo')}>
    <Wait title={t('noMatchingVideo')} text={t('tryLater')}>
      <PlateButton face="inviteBtn" title={t('iWillTryLater')} width={230} height={66} />
    </Wait>
  </Dialog>
)

const fullTurn = [{ turn: 0 }, { turn: 360 }]

type WaitProps = { title: string; text: string; isTurning?: boolean; children: ReactNode }

const Wait = ({ title, text, isTurning, children }: WaitProps) => (
  <View style={styles.column}>
    <Moving poses={isTurning ? fullTurn : []} duration={1500} pace="ease-in-out" loops>
      <Image source={images.loading} resizeMode="contain" style={styles.clock} />
    </Moving>
    <View style={styles.words}>
      <Headline>{title}</Headline>
      <FitText lines={2} style={texts.explanation}>
        {text}
      </FitText>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  column: { width: metrics.width * 0.88, alignItems: 'center', gap: 36 },
  clock: { width: 150, height: 150 },
  words: { alignSelf: 'stretch', alignItems: 'center', gap: 10 },
})
