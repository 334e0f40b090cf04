import { useEffect } from 'react';
import { getItem } from '@/foundation/api/plainItems';
import { AsyncStorageKeys } from '@/foundation/config/constants';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { logProblem } from '@/foundation/util/log';
import { hasNotificationPermission } from '@/foundation/util/push';

/** What the permission screen stores for somebody who declined: asking again would be a nuisance. */
const DECLINED = 'miss out';

/** Asks a newcomer once whether the club may send notifications. */
export function useNotificationPermissionRedirect() {
  const { navigate } = useAppNavigation();
  useEffect(() => {
    const redirect = async () => {
      if (await hasNotificationPermission()) return;
      if ((await getItem(AsyncStorageKeys.NOTIFICATION_STATUS)) !== DECLINED) navigate('NotificationPermission');
    };
    redirect().catch((error: unknown) => logProblem('The notification permission could not be read:', error));
  }, [navigate]);
}
