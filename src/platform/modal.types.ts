import type { ReactNode } from 'react'

export type ModalProps = {
  visible: boolean
  onRequestClose: () => void
  /** What a screen reader announces when the layer opens. */
  label?: string
  children: ReactNode
}
