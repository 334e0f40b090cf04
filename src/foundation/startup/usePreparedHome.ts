import { useEffect } from 'react';
import { useAppSelector } from '../store/hooks';
import { prepareHome } from './prepareHome';

/** Fetches the code of the member's first screens while their first data is on its way. */
export const usePreparedHome = () => {
  const hasMember = useAppSelector(({ auth }) => auth.customerId !== null);
  useEffect(() => {
    if (hasMember) prepareHome();
  }, [hasMember]);
};
