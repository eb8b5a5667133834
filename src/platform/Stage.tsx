import type { ReactNode } from 'react'
import { OverlayHost } from './overlay'

/** On a phone the game fills the window. */
export const Stage = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <OverlayHost />
  </>
)
