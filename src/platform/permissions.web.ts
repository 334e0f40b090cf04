import type { Permissions } from './permissions.types';
import { simulatedPhone } from './simulatedPhone.web';

export const getNotificationPermission: Permissions['getNotificationPermission'] = async () =>
  simulatedPhone.permissions.get('notifications');

export const requestNotificationPermission: Permissions['requestNotificationPermission'] = async () =>
  simulatedPhone.permissions.request('notifications');

export const openSettings: Permissions['openSettings'] = async () => {
  simulatedPhone.openedSettings.push('app');
};
