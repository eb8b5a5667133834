import * as Notifications from 'expo-notifications'
import { Linking } from 'react-native'
import type { PushMessage, PushPermission, PushService } from '../vendors.types'

const { PROVISIONAL } = Notifications.IosAuthorizationStatus

function permissionOf({
  granted,
  canAskAgain,
  ios,
}: Notifications.NotificationPermissionsStatus): PushPermission {
  if (ios?.status === PROVISIONAL) return 'provisional'
  if (granted) return 'authorised'
  return canAskAgain ? 'undetermined' : 'denied'
}

function messageOf({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  // iPhones keep what the server sent beside the text in the message as it came.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined
  const entries = Object.entries({ ...payload, ...content.data })
  return {
    data: Object.fromEntries(
      entries.filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
    ),
  }
}

export const pushService: PushService = {
  requestPermission: async () => permissionOf(await Notifications.requestPermissionsAsync()),
  permission: async () => permissionOf(await Notifications.getPermissionsAsync()),
  token: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  async launchMessage() {
    const response = Notifications.getLastNotificationResponse()
    return response ? messageOf(response.notification) : null
  },
  onOpened(handler) {
    const subscription = Notifications.addNotificationResponseReceivedListener(response =>
      handler(messageOf(response.notification)),
    )
    return () => subscription.remove()
  },
  setBadge: count => void Notifications.setBadgeCountAsync(count).catch(() => {}),
  openSettings: () => void Linking.openSettings(),
}
