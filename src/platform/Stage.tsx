import type { ReactNode } from 'react'
import { experimental_LayoutConformance as LayoutConformance } from 'react-native'
import { OverlayHost } from './overlay'

/** On a phone the game fills the window. Views get the sizes there that a browser gives them. */
export const Stage = ({ children }: { children: ReactNode }) => (
  <LayoutConformance mode="strict">
    {children}
    <OverlayHost />
  </LayoutConformance>
)
