import { getNotificationPermissionStatus } from '@/foundation/util/push';
import { openSettings, requestNotificationPermission } from '@/platform/permissions';

/** Answers whether there is nothing left to ask: the system allowed it, or shows the settings that can. */
export const allowNotifications = async () => {
  const status = await getNotificationPermissionStatus();
  if (status === 'denied') return (await requestNotificationPermission()) === 'granted';
  if (status === 'blocked') await openSettings();
  return status === 'blocked';
};
