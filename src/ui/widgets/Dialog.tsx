import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import {
  Animated,
  type ImageSourcePropType,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native'
import { Modal } from '../../platform/Modal'
import { colors } from '../../resources/colors'
import { useSound } from '../useSound'
import { ModalContainer } from './ModalContainer'

const FADE_IN = 180
const FADE_OUT = 140

/** When the last dialog that is fading out will be gone: the next one waits for that. */
let freeAt = 0

const Closing = createContext(() => {})

/** What the close button of the surrounding dialog does. */
export const useCloseDialog = () => useContext(Closing)

type Props = {
  visible: boolean
  /** The player leaves the dialog, by its close button, the back button or Escape. Once for each showing. */
  onClose: () => void
  /** Announced by screen readers, such as the dialog's title. */
  label?: string
  /** Leaves without the sound of a closing dialog. */
  silent?: boolean
  containerStyle?: StyleProp<ViewStyle>
  image?: ImageSourcePropType
  children?: ReactNode
}

/**
 * A dialog over everything else, other dialogs included. It fades in and out by itself, and what it holds begins anew
 * with each showing. Owners may swap two dialogs in one step: the second waits until the first has gone.
 */
export function Dialog({ visible, onClose, label, silent, containerStyle, image, children }: Props) {
  const playSound = useSound()
  const [isDrawn, setIsDrawn] = useState(visible)
  if (visible && !isDrawn) setIsDrawn(true)

  // The owner may have dropped what the dialog shows by the time it fades out.
  const content = useRef(children)
  if (visible) content.current = children

  const presence = useRef(new Animated.Value(0)).current
  useEffect(() => {
    if (!isDrawn) return
    const now = Date.now()
    if (!visible) freeAt = now + FADE_OUT
    const fade = Animated.timing(presence, {
      toValue: visible ? 1 : 0,
      duration: visible ? FADE_IN : FADE_OUT,
      delay: visible ? Math.max(0, freeAt - now) : 0,
      useNativeDriver: Platform.OS !== 'web',
    })
    fade.start(({ finished }) => finished && !visible && setIsDrawn(false))
    return () => fade.stop()
  }, [presence, visible, isDrawn])

  const close = () => {
    if (!visible) return
    onClose()
    if (!silent) playSound('closePopup')
  }
  const scale = presence.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] })
  return (
    <Modal visible={isDrawn} onRequestClose={close} label={label}>
      <Closing value={close}>
        <Animated.View style={[styles.shade, { opacity: presence }]} />
        <Animated.View
          style={{
            pointerEvents: visible ? 'auto' : 'none',
            opacity: presence,
            transform: image ? [] : [{ scale }],
          }}
        >
          <ModalContainer image={image} containerStyle={[styles.frame, containerStyle]}>
            {content.current}
          </ModalContainer>
        </Animated.View>
      </Closing>
    </Modal>
  )
}

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.dark}cc` },
  frame: { alignItems: 'center', justifyContent: 'center' },
})
