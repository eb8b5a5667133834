import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Animation } from '../../platform/Animation'
import { FitText } from '../../platform/FitText'
import { colors } from '../../resources/colors'
import type { ImageKey } from '../../resources/imageKeys'
import { images } from '../../resources/images'
import { texts } from '../texts'
import { useCloseDialog } from '../widgets/Dialog'
import { ImageButton } from '../widgets/ImageButton'
import { PressArea } from '../widgets/PressArea'

type PlateProps = Omit<ComponentProps<typeof ImageButton>, 'background' | 'container'> & {
  face: ImageKey
  width?: number
  height?: number
  /** Between the edge and what the button holds; less where icons stand beside the caption. */
  inset?: number
  /** Something has been asked for, and the answer is still to come. */
  isWaiting?: boolean
}

/** A lit button with a large white caption. Without `onPress` it closes the dialog in which it stands. */
export function PlateButton({
  face,
  width = 190,
  height = 54,
  inset = height * 0.36,
  customTitleStyle,
  isWaiting = false,
  onPress,
  ...button
}: PlateProps) {
  const close = useCloseDialog()
  return (
    <ImageButton
      {...button}
      {...(isWaiting && waiting)}
      onPress={onPress ?? close}
      background={images[face]}
      container={[styles.plate, { width, height, paddingHorizontal: inset }]}
      customTitleStyle={[styles.caption, { fontSize: height * 0.38 }, customTitleStyle]}
    />
  )
}

const waiting = {
  disabled: true,
  leftIconInTitle: undefined,
  leftAnimation: <Animation source="buttonSpinner" autoPlay loop style={{ width: 34, height: 34 }} />,
}

/** The quiet way out, below the main button. Without `onPress` it closes the dialog as well. */
export function TextButton({ title, onPress }: { title: string; onPress?: () => void }) {
  const close = useCloseDialog()
  return (
    <PressArea onPress={onPress ?? close} style={styles.text}>
      <FitText style={styles.quiet}>{title}</FitText>
    </PressArea>
  )
}

const styles = StyleSheet.create({
  plate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  caption: {
    color: colors.white,
    textShadowColor: `${colors.dark}80`,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 1,
  },
  text: { minWidth: 180, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  quiet: { ...texts.label, color: colors.lightBlue3 },
})
