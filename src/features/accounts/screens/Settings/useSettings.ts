import { useState } from 'react';
import { BeaconService } from '@/features/explore/entrance/BeaconService';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { logout } from '@/foundation/store/auth/operations';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { logProblem } from '@/foundation/util/log';
import { getSettingsEntries } from '../../rules/getSettingsEntries';

export function useSettings() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const showsReceipts = Boolean(useSetting('showReceipts'));
  const showsInvoices = Boolean(useSetting('showInvoicesPage'));
  const [isAskingToLogOut, setIsAskingToLogOut] = useState(false);

  const logOut = async () => {
    dispatch(updateGuestUserAction(false));
    void dispatch(logout()); // with which this page closes, so nobody waits here for its end
    await BeaconService.stopRanging();
  };

  return {
    entries: getSettingsEntries(showsReceipts, showsInvoices),
    open: navigate,
    goBack: () => navigate('BottomTab', { screen: 'ProfileStack', params: { screen: 'Profile' } }),
    isAskingToLogOut,
    askToLogOut: () => setIsAskingToLogOut(true),
    stay: () => setIsAskingToLogOut(false),
    logOut: () => void logOut().catch((error: unknown) => logProblem('Logging out ended early:', error)),
  };
}
