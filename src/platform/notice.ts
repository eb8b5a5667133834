import { Alert } from 'react-native'
import type { ShowNotice } from './notice.types'

export const showNotice: ShowNotice = (title, text, buttons) => Alert.alert(title, text, buttons)
