import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Pictures that lie on one another and stand still: the browser keeps them as one layer. */
export const Flattened = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, willChange: 'transform' } as object}>{children}</View>
)
