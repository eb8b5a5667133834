import type { ReactNode } from 'react'

export type ModalProps = { visible: boolean; onRequestClose: () => void; children: ReactNode }
