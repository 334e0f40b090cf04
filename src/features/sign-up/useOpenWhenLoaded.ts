import { useEffect, useEffectEvent, useState } from 'react';
import { loadInitialData } from '@/foundation/store/app/operations';
import { endPayments } from '@/foundation/store/auth/paymentsInProgress';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Leads to a page beyond the login. Somebody who has only just become a member waits until the member's pages are
 * there; when they cannot be had he may try again. */
export function useOpenHome(open: () => void) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isGuest = useAppSelector((state) => state.app.isGuestUser);
  const status = useAppSelector((state) => state.app.loadedInitialDataStatus);
  const error = useAppSelector((state) => state.app.loadingInitalDataError);
  const [isOpening, setIsOpening] = useState(false);
  const hasFailed = isOpening && !isGuest && status === 'failed';
  const canOpen = isOpening && (isGuest || status === 'success');

  const openNow = useEffectEvent(open);
  useEffect(() => {
    if (!canOpen) return;
    setIsOpening(false);
    openNow();
  }, [canOpen]);

  const giveUp = useEffectEvent(() => {
    setIsOpening(false);
    showToast(getMainErrorMessage(error, {}, t) ?? t('errors:SOMETHING_WENT_WRONG'), 'error');
  });
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed]);

  return {
    isOpening,
    openHome: () => {
      endPayments();
      // A first load follows every login by itself.
      if (status === 'failed' && customerId) void dispatch(loadInitialData(customerId));
      setIsOpening(true);
    },
  };
}
