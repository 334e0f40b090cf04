import { vyrAuthDataManager } from '../api/login';
import { screens } from '../navigation/screens';
import { tabScreens } from '../navigation/tabScreens';
import { logProblem } from '../util/log';

/** Fetches the code of the screens that a member sees first. */
export const prepareHome = () => {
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
