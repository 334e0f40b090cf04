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
  // iOS leaves what the sender added in the raw message, Android hands it over as data.
  const rawMessage = trigger && 'payload' in trigger ? trigger.payload : {};
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    data: { ...rawMessage, ...content.data },
  };
}

/** Local notifications arrive here as well: passing them on would show them again and again. */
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

export const showLocalNotification: Push['showLocalNotification'] = async ({ title, body, data }) => {
  setNotificationHandler({
    handleNotification: async (notification) => {
      const isOurs = !isPushMessage(notification);
      return { shouldShowBanner: isOurs, shouldShowList: isOurs, shouldPlaySound: isOurs, shouldSetBadge: false };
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
