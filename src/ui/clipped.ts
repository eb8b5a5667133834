import { Platform } from 'react-native'

/** The `overflow` of whatever is wider than its window: with `hidden`, a browser would scroll to what has the focus. */
export const clipped = Platform.select<'hidden'>({ web: 'clip' as 'hidden', default: 'hidden' })
