import { useEffect, useState } from 'react';
import { getOwnDefinedParameterValues } from '@/features/accounts/store/customer/operations';
import { getOwnDefinedParameters } from '@/features/accounts/store/ownDefinedParameters/operations';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { trackEvent } from '@/foundation/util/analytics';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getResultNews, type PaymentReturn, type ResultNews } from '../../rules/getPurchaseStatus';
import { useClearSignUp, useLeaveSignUp } from '../../useLeaveSignUp';
import { useOpenHome } from '../../useOpenWhenLoaded';
import { useAvtalegiro } from './useAvtalegiro';
import { usePurchase } from './usePurchase';

const stay = () => {};

export function usePaymentResult() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const paid: PaymentReturn = useRouteParams('PaymentResult');
  const customerId = useAppSelector((state) => state.auth.customerId);
  const hasNeverAnswered = useAppSelector(
    ({ customer, ownDefinedParameters }) =>
      ownDefinedParameters.ownDefinedParameters.length > 0 && customer.ownDefinedParameterValues.length === 0,
  );
  const [registered, setRegistered] = useState<Pick<PaymentReturn, 'error' | 'created'>>();
  const [readNews, setReadNews] = useState<ResultNews | null>();
  const result = { ...paid, ...registered };

  const purchase = usePurchase(Number(result.receiptID) || null, Number(result.orderID) || null);
  const avtalegiro = useAvtalegiro(result, ({ error, created }) => {
    setRegistered({ error, created });
    setReadNews(undefined);
    purchase.reload();
  });
  const news = getResultNews(result, avtalegiro.outcome);

  useEffect(() => {
    void dispatch(getOwnDefinedParameters());
    if (customerId) void dispatch(getOwnDefinedParameterValues(customerId));
  }, [dispatch, customerId]);
  const isPaid = Boolean(paid.receiptID) && !paid.error;
  useEffect(() => {
    if (isPaid) void trackEvent('Successfully purchased a subscription', 'Subscription', 'Click');
  }, [isPaid]);
  useHardwareBack(stay);

  const leave = useLeaveSignUp();
  const clearSignUp = useClearSignUp();
  const { openHome: openPaymentDetails } = useOpenHome(() => {
    navigate('PaymentDetails');
    clearSignUp();
  });
  const { openHome: openQuestions } = useOpenHome(() => {
    navigate('Onboarding');
    clearSignUp();
  });
  const closeNews = () => {
    setReadNews(news);
    purchase.stopWaiting();
  };
  return {
    ...purchase,
    page: avtalegiro.page,
    news,
    isNewsOpen: news !== null && news !== readNews,
    closeNews,
    leave,
    settleAvtalegiro: () => {
      closeNews();
      if (news === 'TO_SETTLE') openPaymentDetails();
      else avtalegiro.openPage();
    },
    /** A new member is asked the club's own questions first. */
    returnToMenu: hasNeverAnswered ? openQuestions : leave,
  };
}
