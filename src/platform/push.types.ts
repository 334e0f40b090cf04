export type PushMessage = {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
};

type OnPushMessage = (listener: (message: PushMessage) => void) => () => void;

export type Push = {
  /** Fails when the device has no push service or the build lacks its settings. */
  getPushToken: () => Promise<string>;
  deletePushToken: () => Promise<void>;
  /** A message that arrives while the app is in the foreground; the system does not show it. */
  onForegroundMessage: OnPushMessage;
  /** The user tapped a notification of the running app, be it a push message or a local notification. */
  onNotificationOpened: OnPushMessage;
  /** The notification whose tap started the app; answered once. */
  getInitialNotification: () => Promise<PushMessage | null>;
  showLocalNotification: (message: PushMessage) => Promise<void>;
  /** Must exist before the first notification is shown. */
  createNotificationChannel: () => Promise<void>;
};
