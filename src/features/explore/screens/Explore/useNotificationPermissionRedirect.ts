import { useEffect } from 'react';
import { getItem } from '@/foundation/api/plainItems';
import { AsyncStorageKeys } from '@/foundation/config/constants';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { logProblem } from '@/foundation/util/log';
import { hasNotificationPermission } from '@/foundation/util/push';

/** What the permission screen stores when a member declines notifications. */
const DECLINED = 'miss out';

/** Opens the page that requests the notification permission, unless the member has already granted it or declined. */
export function useNotificationPermissionRedirect() {
  const { navigate } = useAppNavigation();
  useEffect(() => {
    const redirectIfUndecided = async () => {
      if (await hasNotificationPermission()) return;
      if ((await getItem(AsyncStorageKeys.NOTIFICATION_STATUS)) !== DECLINED) navigate('NotificationPermission');
    };
    redirectIfUndecided().catch((error: unknown) =>
      logProblem('The notification permission could not be read:', error),
    );
  }, [navigate]);
}
