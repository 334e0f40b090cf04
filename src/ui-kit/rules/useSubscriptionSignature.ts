import { useCallback, useEffect, useEffectEvent } from 'react';
import { getCustomerSubscriptions } from '@/features/accounts/store/customer/operations';
import { clearSubscriptionSignLinkInMySubscriptions } from '@/features/accounts/store/subscription/actions';
import { generateSubscriptionSignLinkForMySubscriptions } from '@/features/accounts/store/subscription/operations';
import type { CustomerSubscription, SignatureCase } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { openContract } from '@/ui-kit/util/openContract';

/** Provides `sign`, which opens the contract that the member still has to sign for a subscription, and then reloads the
 * subscriptions. */
export function useSubscriptionSignature() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isGenerating = useAppSelector((state) => state.subscription.isGeneratingSubscriptionSignLinkForMySubscriptions);
  const signatureCase = useAppSelector((state) => state.subscription.subscriptionSignCaseForMySubscriptions);
  const clearData = useCallback(() => {
    dispatch(clearSubscriptionSignLinkInMySubscriptions());
  }, [dispatch]);

  // `sign` stores the link to the contract, and an effect then calls this function.
  const openSignatureCase = useEffectEvent(async ({ signed, documentUrl }: SignatureCase) => {
    clearData(); // first, so that the contract isn't opened again after the next render
    if (signed) return;
    const wasOpened = await openContract(documentUrl);
    if (wasOpened && customerId) dispatch(getCustomerSubscriptions(customerId));
  });
  useEffect(() => {
    if (signatureCase) void openSignatureCase(signatureCase);
  }, [signatureCase]);
  useEffect(() => clearData, [clearData]); // when the screen closes

  const sign = async ({ id }: Pick<CustomerSubscription, 'id'>) => {
    if (!customerId || !id || isGenerating) return;
    const { error } = await dispatch(generateSubscriptionSignLinkForMySubscriptions(customerId, id));
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
  };
  return [sign, isGenerating, clearData] as const;
}
