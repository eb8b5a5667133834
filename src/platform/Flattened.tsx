import type { ReactNode } from 'react'
import { View } from 'react-native'

/** Pictures that lie on one another and stand still: the phone merges them once, and then draws one. */
export const Flattened = ({ children }: { children: ReactNode }) => (
  <View renderToHardwareTextureAndroid shouldRasterizeIOS style={{ flex: 1 }}>
    {children}
  </View>
)
