/*
 * Provides the entries and handlers of the settings page. Two settings decide about the entries
 * for receipts and invoices, and local state holds whether the logout dialog is open. A confirmed
 * logout resets the guest flag, starts the logout in the store and then stops the search for
 * beacons, in this order.
 */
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
  const [isLogoutDialogOpen, setIsLogoutDialogOpen] = useState(false);

  // The promise settles when the search for beacons has stopped, which says nothing about whether
  // the logout is done.
  const logOut = async () => {
    dispatch(updateGuestUserAction(false)); // so that the login page opens, not the home page for guests
    void dispatch(logout()); // not awaited, because a page's `dispatch` never resolves after a logout
    await BeaconService.stopRanging();
  };

  return {
    entries: getSettingsEntries(showsReceipts, showsInvoices),
    open: navigate,
    // Names the profile page instead of going back one step, so the target doesn't depend on how
    // the member got here.
    goBack: () => navigate('BottomTab', { screen: 'ProfileStack', params: { screen: 'Profile' } }),
    isLogoutDialogOpen,
    openLogoutDialog: () => setIsLogoutDialogOpen(true),
    closeLogoutDialog: () => setIsLogoutDialogOpen(false),
    // Turns the promise into a handler without a result. A failure to stop the beacons is only
    // logged, because the logout has already been started by then.
    logOut: () =>
      void logOut().catch((error: unknown) =>
        logProblem('The search for entrance beacons could not be stopped:', error),
      ),
  };
}
