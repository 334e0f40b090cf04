import { useEffect } from 'react';
import {
  getInitialNotification,
  onForegroundMessage,
  onNotificationOpened,
  showLocalNotification,
} from '@/platform/push';
import { logProblem } from '../util/log';
import { openNotificationLink } from '../util/push';

/** Shows push messages that arrive while the app is open, and opens the link of a notification that the member taps. */
export function NotificationListener() {
  useEffect(
    () =>
      onForegroundMessage((message) => {
        showLocalNotification({ ...message, body: message.body ?? '' }).catch((error: unknown) =>
          logProblem('A message could not be shown:', error),
        );
      }),
    [],
  );
  useEffect(() => onNotificationOpened(({ data }) => void openNotificationLink(data)), []);
  useEffect(() => {
    getInitialNotification()
      .then((notification) => openNotificationLink(notification?.data))
      .catch((error: unknown) => logProblem('The opening notification could not be read:', error));
  }, []);
  return null;
}
