import * as Notifications from 'expo-notifications'
import { Linking } from 'react-native'
import type { PushMessage, PushPermission, PushService } from '../vendors.types'

const { PROVISIONAL } = Notifications.IosAuthorizationStatus

function permissionOf({ granted, status, ios }: Notifications.NotificationPermissionsStatus): PushPermission {
  if (ios?.status === PROVISIONAL) return 'provisional'
  if (granted) return 'authorised'
  return status === 'undetermined' ? 'undetermined' : 'denied'
}

function messageOf({ request }: Notifications.Notification): PushMessage {
  const entries = Object.entries(request.content.data ?? {})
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
  onMessage(handler) {
    const subscription = Notifications.addNotificationReceivedListener(notification =>
      handler(messageOf(notification)),
    )
    return () => subscription.remove()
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
