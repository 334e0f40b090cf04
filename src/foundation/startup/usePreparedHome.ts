import { useEffect } from 'react';
import { screens } from '../navigation/screens';
import { tabScreens } from '../navigation/tabScreens';
import { useAppSelector } from '../store/hooks';

/** Fetches the code of the member's first screens while their first data is on its way. */
export const usePreparedHome = () => {
  const hasMember = useAppSelector(({ auth }) => auth.customerId !== null);
  useEffect(() => {
    if (!hasMember) return;
    void screens.BottomTab?.prepare?.();
    void tabScreens.Explore.prepare?.();
  }, [hasMember]);
};
