import type { ReactNode } from 'react'
import { Moving } from './Moving'

/** Out and back in even steps of a sine, so that the breath has no corners. */
const breath = Array.from({ length: 17 }, (_, step) => ({
  scale: 1.03 - 0.03 * Math.cos((step / 8) * Math.PI),
}))

/** Breathes gently, to draw the eye to the one thing to press. */
export const Pulse = ({ children }: { children: ReactNode }) => (
  <Moving poses={breath} duration={1600} loops style={{ flexGrow: 1 }}>
    {children}
  </Moving>
)
