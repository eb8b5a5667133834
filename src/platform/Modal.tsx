import { Modal as NativeModal, Platform, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import type { ModalProps } from './modal.types'

/** A layer over everything else, other layers included. The back button asks `onRequestClose`. */
export function Modal({ visible, onRequestClose, label, children }: ModalProps) {
  // iOS presents one modal at a time; its overlays lie over one another like Android's modals.
  if (Platform.OS === 'ios')
    return visible ? (
      <FullWindowOverlay>
        <View aria-modal aria-label={label} style={StyleSheet.absoluteFill}>
          {children}
        </View>
      </FullWindowOverlay>
    ) : null
  return (
    <NativeModal
      visible={visible}
      onRequestClose={onRequestClose}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
    >
      {children}
    </NativeModal>
  )
}
