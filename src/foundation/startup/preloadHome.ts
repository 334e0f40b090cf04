import { useEffect } from 'react';
import { vyrAuthDataManager } from '../api/login';
import { screens } from '../navigation/screens';
import { tabScreens } from '../navigation/tabScreens';
import { useAppSelector } from '../store/hooks';
import { logProblem } from '../util/log';

/** Fetches the code of the screens that a member sees first. */
const prepareHome = () => {
  void screens.BottomTab?.prepare?.();
  void tabScreens.Explore.prepare?.();
};

/** Who has a login on the device is on his way there, long before his first data are. */
export const prepareHomeForMember = async () => {
  try {
    if (await vyrAuthDataManager.hasLogin()) prepareHome();
  } catch (error) {
    logProblem('The stored login is unreadable:', error);
  }
};

/** Who has just logged in gets there while his first data are on their way. */
export const usePreparedHome = () => {
  const hasMember = useAppSelector(({ auth }) => auth.customerId !== null);
  useEffect(() => {
    if (hasMember) prepareHome();
  }, [hasMember]);
};
