/*
 * Connects the notification page's buttons to the permission request. One handler opens a dialog,
 * another asks for the permission from there, and a third stores a refusal and leaves. Whether the
 * dialog is open is the only state kept here.
 */
import { useState } from 'react';
import { setItem } from '@/foundation/api/plainItems';
import { AsyncStorageKeys } from '@/foundation/config/constants';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { logProblem } from '@/foundation/util/log';
import { allowNotifications } from './allowNotifications';

export function useNotificationPermission() {
  const { goBack } = useAppNavigation();
  const appName = useAppSelector((state) => state.app.appName);
  const [isDialogOpen, setIsDialogOpen] = useState(false);

  const allowAndGoBack = async () => {
    // The result is false if the system request did not end in 'granted'; dialog and page then
    // stay open. After a detour to the settings it is true, without a second look at the status.
    if (!(await allowNotifications())) return;
    setIsDialogOpen(false);
    goBack();
  };

  return {
    appName: appName ? `"${appName}"` : '',
    isDialogOpen,
    notifyMe: async () => {
      await trackEvent('Clicked on notify me', 'NotificationPermission', 'Click');
      setIsDialogOpen(true);
    },
    // Logging here keeps a rejected request from becoming an unhandled rejection.
    allow: () => allowAndGoBack().catch((error: unknown) => logProblem('Notifications could not be allowed:', error)),
    closeDialog: () => setIsDialogOpen(false),
    /** Closes the page. The stored value keeps the Explore page from opening it again. */
    missOut: async () => {
      await setItem(AsyncStorageKeys.NOTIFICATION_STATUS, 'miss out');
      await trackEvent('Clicked on miss out', 'NotificationPermission', 'Click');
      goBack();
    },
  };
}
