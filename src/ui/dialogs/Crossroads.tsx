import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import { metrics } from '../../resources/metrics'
import { texts } from '../texts'
import { Dialog } from '../widgets/Dialog'
import { TextButton } from './buttons'
import { Headline } from './Headline'

type Props = {
  visible: boolean
  onClose: () => void
  title: string
  text?: string
  picture: ImageSourcePropType | undefined
  /** What the quiet button says that closes the dialog. */
  wayOut: string
  children: ReactNode
}

/** Asks the player to go on, in the middle of the dimmed game. */
export const Crossroads = ({ visible, onClose, title, text, picture, wayOut, children }: Props) => (
  <Dialog visible={visible} onClose={onClose} label={title}>
    <View style={styles.column}>
      <Headline size={32} lines={2}>
        {title}
      </Headline>
      {text && (
        <FitText lines={2} style={texts.explanation}>
          {text}
        </FitText>
      )}
      <View style={styles.glow}>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </View>
      {children}
      <TextButton title={wayOut} />
    </View>
  </Dialog>
)

const styles = StyleSheet.create({
  column: { width: metrics.width * 0.88, alignItems: 'center', gap: 10 },
  glow: {
    paddingHorizontal: metrics.width * 0.12,
    backgroundImage: `radial-gradient(closest-side, ${colors.lightBlue40}cc, ${colors.lightBlue40}00)`,
  },
  picture: { width: metrics.width / 2, height: metrics.width / 2, marginVertical: 12 },
})
