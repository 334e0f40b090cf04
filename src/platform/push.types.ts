export type PushMessage = {
  title?: string;
  body?: string;
  data: Record<string, unknown>;
};

type OnPushMessage = (listener: (message: PushMessage) => void) => () => void;

export type Push = {
  /** Rejects if the phone has no push service, or if the build lacks the club's Firebase file. */
  getPushToken: () => Promise<string>;
  deletePushToken: () => Promise<void>;
  /** Reports push messages that arrive while the app is in the foreground. The system doesn't show these. */
  onForegroundMessage: OnPushMessage;
  /** Reports that the user has tapped a push message or a local notification while the app was running. */
  onNotificationOpened: OnPushMessage;
  /** Resolves to the notification that started the app when it was tapped, but only once. After that, resolves to
   * null. */
  getInitialNotification: () => Promise<PushMessage | null>;
  showLocalNotification: (message: PushMessage) => Promise<void>;
  /** Android needs the channel before it can show a notification. */
  createNotificationChannel: () => Promise<void>;
};
