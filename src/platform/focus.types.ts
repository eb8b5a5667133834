import type { ComponentRef } from 'react'
import type { View } from 'react-native'

/** Lets a player who uses the keyboard go on inside a view, when what had the focus has gone. */
export type MoveFocus = (view: ComponentRef<typeof View> | null) => void
/** Number keys from 1; nothing on phones. */
export type WatchNumberKeys = (onNumber: (number: number) => void) => () => void
