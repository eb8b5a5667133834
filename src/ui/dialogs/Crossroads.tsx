import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native'
import { FitText } from '../../platform/FitText'
import { texts } from '../texts'
import { Dialog, type DialogProps } from '../widgets/Dialog'
import { PicturePanel } from './PicturePanel'

type Props = DialogProps & {
  title: string
  text?: string
  picture: ImageSourcePropType | undefined
  /** What the quiet button says that closes the dialog. */
  wayOut: string
  children: ReactNode
}

/** Asks the player to go on. */
export const Crossroads = ({ title, text, picture, wayOut, children, ...dialog }: Props) => (
  <Dialog {...dialog} label={title}>
    <PicturePanel
      picture={<Image source={picture} resizeMode="contain" style={styles.picture} />}
      title={title}
      wayOut={wayOut}
    >
      {text && (
        <FitText lines={2} style={texts.explanation}>
          {text}
        </FitText>
      )}
      {children}
    </PicturePanel>
  </Dialog>
)

const styles = StyleSheet.create({ picture: { width: 168, height: 168 } })
