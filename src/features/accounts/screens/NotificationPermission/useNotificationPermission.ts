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
  const [isAsking, setIsAsking] = useState(false);

  const allow = async () => {
    if (!(await allowNotifications())) return;
    setIsAsking(false);
    goBack();
  };

  return {
    appName: appName ? `"${appName}"` : '',
    isAsking,
    notifyMe: async () => {
      await trackEvent('Clicked on notify me', 'NotificationPermission', 'Click');
      setIsAsking(true);
    },
    allow: () => allow().catch((error: unknown) => logProblem('Notifications could not be allowed:', error)),
    stopAsking: () => setIsAsking(false),
    missOut: async () => {
      await setItem(AsyncStorageKeys.NOTIFICATION_STATUS, 'miss out');
      await trackEvent('Clicked on miss out', 'NotificationPermission', 'Click');
      goBack();
    },
  };
}
