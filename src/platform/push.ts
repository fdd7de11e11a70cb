import * as Notifications from 'expo-notifications';

/** Asks for permission to show notifications. The phone gives its push token even if the user refuses. */
export async function requestPushToken(): Promise<string> {
  await Notifications.requestPermissionsAsync({
    ios: { allowAlert: true, allowBadge: true, allowSound: true },
  });
  return String((await Notifications.getDevicePushTokenAsync()).data);
}

type Message = { title: string | null; body: string | null };

export function onForegroundMessage(handle: (message: Message) => void) {
  Notifications.addNotificationReceivedListener(({ request }) => {
    const { title, body } = request.content;
    if (title || body) handle({ title, body });
  });
}
