import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { getCustomerSubscriptions } from '@/features/accounts/store/customer/operations';
import { clearAvtalegiroConsentInMySubscriptions } from '@/features/sign-up/store/payment/actions';
import { createAvtalegiroConsentForMySubscriptions } from '@/features/sign-up/store/payment/operations';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { getCollectingCompanyId, getRegistrationResult } from './avtalegiroSetup';
import type { ReturnUrlParameters } from './returnUrl';

type Subscription = Parameters<typeof getCollectingCompanyId>[0];
type Result = 'initial' | ReturnType<typeof getRegistrationResult>;

/** Sets up Avtalegiro for a subscription: at once, or on a page that the screen shows while there is one. */
export function useAvtalegiroConsentCreator() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const isCreating = useAppSelector((state) => state.payment.isCreatingAvtalegiroConsentForMySubscriptions);
  const outcome = useAppSelector((state) => state.payment.avtalegiroConsentStatusForMySubscriptions);
  const [registrationPage, setRegistrationPage] = useState<{ url: string }>();
  const [result, setResult] = useState<Result>('initial');
  const clearData = useCallback(() => {
    dispatch(clearAvtalegiroConsentInMySubscriptions());
  }, [dispatch]);

  const follow = useEffectEvent((next: NonNullable<typeof outcome>) => {
    clearData(); // at once, so that no later drawing follows it again
    if (next.status === 'newly-created') navigate('PaymentDetails');
    else if (next.registrationUrl) {
      setRegistrationPage({ url: next.registrationUrl });
      setResult('initial');
    }
  });
  useEffect(() => {
    if (outcome) follow(outcome);
  }, [outcome]);
  useEffect(() => clearData, [clearData]);

  const sayFailure = () => showToast(t('profilePage:setupAvtalegiroAgreementFailed'), 'error', { bottom: 50 });
  const report = useEffectEvent((customer: number, ended: Result) => {
    if (ended === 'failure') sayFailure();
    if (ended === 'success') {
      showToast(t('profilePage:successfullySetupAvtalegiroAgreement'), 'success', { bottom: 50 });
      dispatch(getCustomerSubscriptions(customer));
    }
  });
  useEffect(() => {
    if (customerId) report(customerId, result);
  }, [customerId, result]);

  const create = async (subscription: Subscription, returnAddress: string) => {
    if (isCreating || !customerId || !returnAddress) return;
    const companyId = getCollectingCompanyId(subscription, facilities);
    const outcome =
      companyId && (await dispatch(createAvtalegiroConsentForMySubscriptions(customerId, companyId, returnAddress)));
    if (!outcome || outcome.error) sayFailure();
  };
  const updateConsentStatus = (parameters?: ReturnUrlParameters) => {
    setRegistrationPage(undefined);
    setResult(getRegistrationResult(parameters));
  };
  return [create, registrationPage, isCreating, updateConsentStatus, clearData] as const;
}
