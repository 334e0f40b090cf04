import { getNotificationPermissionStatus } from '@/foundation/util/push';
import { openSettings, requestNotificationPermission } from '@/platform/permissions';

/** Requests the permission for notifications. If the phone no longer allows that, opens its settings instead. Returns
 * true if the page can close. */
export const allowNotifications = async () => {
  const status = await getNotificationPermissionStatus();
  if (status === 'denied') return (await requestNotificationPermission()) === 'granted';
  if (status === 'blocked') await openSettings();
  return true;
};
