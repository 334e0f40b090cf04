import {
  AndroidImportance,
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { Platform } from 'react-native';
import type { Push, PushMessage } from './push.types';

export { deletePushToken, getPushToken } from './pushToken';

const CHANNEL_ID = 'channel-id';

const isPushMessage = ({ request }: Notification) =>
  request.trigger !== null && 'type' in request.trigger && request.trigger.type === 'push';

function toMessage({ request: { content, trigger } }: Notification): PushMessage {
  // The sender's custom data is in `payload` on iOS, and in `content.data` on Android.
  const customData = trigger && 'payload' in trigger ? trigger.payload : {};
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: { ...customData, ...content.data },
  };
}

/** Ignores local notifications. The app shows each reported message as a local notification, so reporting those, too,
 * would cause an endless loop. */
export const onForegroundMessage: Push['onForegroundMessage'] = (listener) => {
  const subscription = addNotificationReceivedListener((notification) => {
    if (isPushMessage(notification)) listener(toMessage(notification));
  });
  return () => subscription.remove();
};

export const onNotificationOpened: Push['onNotificationOpened'] = (listener) => {
  const subscription = addNotificationResponseReceivedListener(({ notification }) => {
    clearLastNotificationResponse();
    listener(toMessage(notification));
  });
  return () => subscription.remove();
};

export const getInitialNotification: Push['getInitialNotification'] = async () => {
  const response = getLastNotificationResponse();
  if (!response) return null;
  clearLastNotificationResponse();
  return toMessage(response.notification);
};

/** Shows a notification, even while the app is in the foreground. The handler hides push messages there, because the
 * app shows each of them as a local notification instead. */
export const showLocalNotification: Push['showLocalNotification'] = async ({ title, body, data }) => {
  setNotificationHandler({
    handleNotification: async (notification) => {
      const isLocal = !isPushMessage(notification);
      return { shouldShowBanner: isLocal, shouldShowList: isLocal, shouldPlaySound: isLocal, shouldSetBadge: false };
    },
  });
  await scheduleNotificationAsync({ content: { title, body, data }, trigger: { channelId: CHANNEL_ID } });
};

export const createNotificationChannel: Push['createNotificationChannel'] = async () => {
  if (Platform.OS !== 'android') return;
  await setNotificationChannelAsync(CHANNEL_ID, {
    name: 'channel-name',
    importance: AndroidImportance.HIGH,
    sound: 'default',
    enableVibrate: true,
  });
};
