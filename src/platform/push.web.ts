/*
 * Connects the app's push functions to the simulated phone, so that tests can send messages and
 * taps without a push service. The token is a constant, and a shown notification is only added to
 * a list.
 */
import type { Push } from './push.types';
import { simulatedPhone } from './simulatedPhone.web';

export const getPushToken: Push['getPushToken'] = async () => 'simulated-phone';

export const deletePushToken: Push['deletePushToken'] = async () => {};

export const onForegroundMessage: Push['onForegroundMessage'] = simulatedPhone.notifications.onReceived;

export const onNotificationOpened: Push['onNotificationOpened'] = simulatedPhone.notifications.onOpened;

/**
 * Also clears the stored notification, so a second call resolves to null.
 */
export const getInitialNotification: Push['getInitialNotification'] = async () =>
  simulatedPhone.notifications.takeInitial();

export const showLocalNotification: Push['showLocalNotification'] = async (message) => {
  simulatedPhone.notifications.shown.push(message);
};

export const createNotificationChannel: Push['createNotificationChannel'] = async () => {};
