export type NoticeButton = {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

/** The system's own alert: one "OK" when no buttons are given. */
export type ShowNotice = (title: string, text?: string, buttons?: NoticeButton[]) => void
