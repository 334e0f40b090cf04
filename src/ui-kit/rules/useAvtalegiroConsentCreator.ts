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
type RegistrationResult = 'initial' | ReturnType<typeof getRegistrationResult>;

/** Provides `createConsent`, which sets up Avtalegiro, the Norwegian direct debit, for a subscription.
 *
 * Some companies require a registration page for it. The screen must show this page while `registrationPage` is set,
 * and call `updateConsentStatus` when the page returns to the app. */
export function useAvtalegiroConsentCreator() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const isCreating = useAppSelector((state) => state.payment.isCreatingAvtalegiroConsentForMySubscriptions);
  const consentStatus = useAppSelector((state) => state.payment.avtalegiroConsentStatusForMySubscriptions);
  const [registrationPage, setRegistrationPage] = useState<{ url: string }>();
  const [registrationResult, setRegistrationResult] = useState<RegistrationResult>('initial');
  const clearData = useCallback(() => {
    dispatch(clearAvtalegiroConsentInMySubscriptions());
  }, [dispatch]);

  // `createConsent` stores the new consent's status, and an effect then calls this function.
  const handleConsentStatus = useEffectEvent((newStatus: NonNullable<typeof consentStatus>) => {
    clearData(); // first, so that the status isn't handled again after the next render
    if (newStatus.status === 'newly-created') navigate('PaymentDetails');
    else if (newStatus.registrationUrl) {
      setRegistrationPage({ url: newStatus.registrationUrl });
      setRegistrationResult('initial');
    }
  });
  useEffect(() => {
    if (consentStatus) handleConsentStatus(consentStatus);
  }, [consentStatus]);
  useEffect(() => clearData, [clearData]); // when the screen closes

  const showFailure = () => showToast(t('profilePage:setupAvtalegiroAgreementFailed'), 'error', { bottom: 50 });
  // The registration page can report the same result more than once. An effect calls this function only when the result
  // changes, so that only one toast appears.
  const showResult = useEffectEvent((customer: number, newResult: RegistrationResult) => {
    if (newResult === 'failure') showFailure();
    if (newResult === 'success') {
      showToast(t('profilePage:successfullySetupAvtalegiroAgreement'), 'success', { bottom: 50 });
      dispatch(getCustomerSubscriptions(customer));
    }
  });
  useEffect(() => {
    if (customerId) showResult(customerId, registrationResult);
  }, [customerId, registrationResult]);

  const createConsent = async (subscription: Subscription, returnUrl: string) => {
    if (isCreating || !customerId || !returnUrl) return;
    const companyId = getCollectingCompanyId(subscription, facilities);
    const outcome =
      companyId && (await dispatch(createAvtalegiroConsentForMySubscriptions(customerId, companyId, returnUrl)));
    if (!outcome || outcome.error) showFailure();
  };
  const updateConsentStatus = (parameters?: ReturnUrlParameters) => {
    setRegistrationPage(undefined);
    setRegistrationResult(getRegistrationResult(parameters));
  };
  return [createConsent, registrationPage, isCreating, updateConsentStatus, clearData] as const;
}
