import { Modal as NativeModal } from 'react-native'
import type { ModalProps } from './modal.types'

/** A layer over everything else. The back button asks `onRequestClose`. */
export const Modal = ({ visible, onRequestClose, children }: ModalProps) => (
  <NativeModal
    visible={visible}
    onRequestClose={onRequestClose}
    transparent
    statusBarTranslucent
    animationType="none"
    supportedOrientations={['portrait']}
  >
    {children}
  </NativeModal>
)
