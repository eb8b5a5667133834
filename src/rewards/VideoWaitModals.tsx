import type { ReactNode } from 'react'
import { Image, StyleSheet } from 'react-native'
import { t } from '../core/language'
import { FitText } from '../platform/FitText'
import { Moving } from '../platform/Moving'
import { images } from '../resources/images'
import { PlateButton } from '../ui/dialogs/buttons'
import { PicturePanel } from '../ui/dialogs/PicturePanel'
import { texts } from '../ui/texts'
import { Dialog, type DialogProps } from '../ui/widgets/Dialog'

/** The video service takes its time; the player need not wait for it. */
export const VideoLoadingModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('loading')}>
    <Wait title={t('loading')} text={t('videoInProgress')} isTurning wayOut={t('seeLater')} />
  </Dialog>
)

/** The video service has not answered. */
export const NoVideoModal = (dialog: DialogProps) => (
  <Dialog {...dialog} label={t('noMatchingVideo')}>
    <Wait title={t('noMatchingVideo')} text={t('tryLater')}>
      <PlateButton face="inviteBtn" title={t('iWillTryLater')} width={220} height={60} />
    </Wait>
  </Dialog>
)

const fullTurn = [{ turn: 0 }, { turn: 360 }]

type WaitProps = { title: string; text: string; isTurning?: boolean; wayOut?: string; children?: ReactNode }

const Wait = ({ title, text, isTurning, wayOut, children }: WaitProps) => (
  <PicturePanel
    picture={
      <Moving poses={isTurning ? fullTurn : []} duration={1500} pace="ease-in-out" loops>
        <Image source={images.loading} resizeMode="contain" style={styles.clock} />
      </Moving>
    }
    title={title}
    wayOut={wayOut}
  >
    <FitText lines={2} style={texts.explanation}>
      {text}
    </FitText>
    {children}
  </PicturePanel>
)

const styles = StyleSheet.create({ clock: { width: 130, height: 130 } })
