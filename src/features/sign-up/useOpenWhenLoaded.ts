import { useEffect, useEffectEvent, useState } from 'react';
import { loadInitialData } from '@/foundation/store/app/operations';
import { stopTrackingPayments } from '@/foundation/store/auth/paymentsInProgress';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { getMainErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';

/** Returns `openWhenLoaded`, which calls `open` as soon as the member's initial data has loaded. For a new member, it
 * may still be loading. If it fails to load, an error is shown, and the next call loads it again. */
export function useOpenWhenLoaded(open: () => void) {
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

  const showLoadError = useEffectEvent(() => {
    setIsOpening(false);
    showToast(getMainErrorMessage(error, {}, t) ?? t('errors:SOMETHING_WENT_WRONG'), 'error');
  });
  useEffect(() => {
    if (hasFailed) showLoadError();
  }, [hasFailed]);

  return {
    /** True while `open` waits for the data. */
    isOpening,
    openWhenLoaded: () => {
      // If the app has held back a logout so that the member could see the result of a payment, it can go ahead now.
      stopTrackingPayments();
      // The first load starts by itself after every login, but a failed one has to be repeated here.
      if (status === 'failed' && customerId) void dispatch(loadInitialData(customerId));
      setIsOpening(true);
    },
  };
}
