/*
 * Links a button to a contract through the store. `sign` loads the signature case, an effect
 * notices it there and opens the document, and a successful opening reloads the customer's
 * subscriptions. The case is removed from the store as soon as it is handled, and also when the
 * screen closes.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { getCustomerSubscriptions } from '@/features/accounts/store/customer/operations';
import { clearSubscriptionSignLinkInMySubscriptions } from '@/features/accounts/store/subscription/actions';
import { generateSubscriptionSignLinkForMySubscriptions } from '@/features/accounts/store/subscription/operations';
import type { CustomerSubscription, SignatureCase } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { openContract } from '@/ui-kit/util/openContract';

/** Provides `sign`, which opens a subscription's contract for signing, and then reloads the subscriptions. */
export function useSubscriptionSignature() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isLoading = useAppSelector((state) => state.subscription.isGeneratingSubscriptionSignLinkForMySubscriptions);
  const signatureCase = useAppSelector((state) => state.subscription.subscriptionSignCaseForMySubscriptions);
  // Must stay the same function between renders, because the last effect uses it as its cleanup. A
  // new function on each render would clear the store each time.
  const clearData = useCallback(() => {
    dispatch(clearSubscriptionSignLinkInMySubscriptions());
  }, [dispatch]);

  const sign = async ({ id }: Pick<CustomerSubscription, 'id'>) => {
    // Ignores further presses while a contract is loading.
    if (!customerId || !id || isLoading) return;
    // Despite its name, only loads the contract into the store. The effect below then opens it.
    const { error } = await dispatch(generateSubscriptionSignLinkForMySubscriptions(customerId, id));
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
  };

  // As an effect event, it reads the latest `customerId` without making the effect below depend on
  // it.
  const openSignatureCase = useEffectEvent(async ({ signed, documentUrl }: SignatureCase) => {
    clearData(); // so that the contract is opened only once
    if (signed) return;
    const wasOpened = await openContract(documentUrl);
    // Opening the page doesn't prove that the member has signed, so the new state must come from
    // the server.
    if (wasOpened && customerId) dispatch(getCustomerSubscriptions(customerId));
  });
  // Clearing sets the case to null, which runs this effect again without any result.
  useEffect(() => {
    if (signatureCase) void openSignatureCase(signatureCase);
  }, [signatureCase]);
  useEffect(() => clearData, [clearData]); // when the screen closes

  return [sign, isLoading, clearData] as const;
}
