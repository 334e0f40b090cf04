import { getNotificationPermissionStatus } from '@/foundation/util/push';
import { openSettings, requestNotificationPermission } from '@/platform/permissions';

/** Requests the permission for notifications, or opens the phone's settings if the system no longer allows a request. Returns
 * true if the page can close. */
export const allowNotifications = async () => {
  const status = await getNotificationPermissionStatus();
  if (status === 'denied') return (await requestNotificationPermission()) === 'granted';
  if (status === 'blocked') await openSettings();
  return status === 'blocked';
};
