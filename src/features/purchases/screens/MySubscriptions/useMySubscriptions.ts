import { useCallback, useEffect, useRef, useState } from 'react';
import { getCustomerSubscriptions } from '@/features/accounts/store/customer/operations';
import { getSubscriptionProducts } from '@/features/commerce/store/products/operations';
import { useLoadRequiredActionsInMyPages } from '@/features/explore/useLoadRequiredActionsInMyPages';
import { SubscriptionAction } from '@/foundation/config/enums';
import { MY_SUBSCRIPTIONS_URL } from '@/foundation/config/settings';
import type { CustomerSubscription } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useCurrentLanguage, useTranslation } from '@/foundation/util/translator';
import type { ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { useAvtalegiroConsentCreator } from '@/ui-kit/rules/useAvtalegiroConsentCreator';
import { useSubscriptionSignature } from '@/ui-kit/rules/useSubscriptionSignature';
import { getSubscriptionMenu } from '../../rules/subscriptionMenu';
import { groupSubscriptions } from '../../rules/subscriptionStatus';
import { usePaymentCertificate } from './usePaymentCertificate';

const CONSENT_RETURN_URL = `${MY_SUBSCRIPTIONS_URL}?created=DIRECT_DEBIT_NO`;

/** Loads the member's subscriptions, and runs the actions of their menus: signing the contract, setting up direct
 * debit, and requesting a payment certificate. */
export function useMySubscriptions() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const language = useCurrentLanguage();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const subscriptions = useAppSelector((state) => state.customer.subscriptions);
  const isSubscriptionsLoading = useAppSelector((state) => state.customer.isSubscriptionsLoading);
  const isProductsLoading = useAppSelector((state) => state.products.isSubscriptionProductsLoading);
  const hasFailed = useAppSelector((state) => state.customer.subscriptionsError !== null);

  const load = useCallback(() => {
    void dispatch(getSubscriptionProducts());
    if (customerId) void dispatch(getCustomerSubscriptions(customerId));
  }, [dispatch, customerId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server responds in the member's language
  useEffect(load, [load, language]);
  const loadRequiredActions = useLoadRequiredActionsInMyPages();
  // Reloads the required actions when the member leaves the page, because they may have completed an action here.
  useEffect(() => loadRequiredActions, [loadRequiredActions]);

  const certificate = usePaymentCertificate();
  const [sign, isSigning, clearSignature] = useSubscriptionSignature();
  const [createConsent, registrationPage, isCreatingConsent, updateConsentStatus, clearConsent] =
    useAvtalegiroConsentCreator();
  // A certificate counts as sent until the member closes the message about it.
  const isBusy = isSigning || isCreatingConsent || certificate.isSent;

  const [menuSubscription, setMenuSubscription] = useState<CustomerSubscription>();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const chosenAction = useRef<SubscriptionAction>(undefined);
  const openMenu = (subscription: CustomerSubscription) => {
    if (isBusy) return;
    chosenAction.current = undefined;
    setMenuSubscription(subscription);
    setIsMenuOpen(true);
    clearSignature();
    clearConsent();
  };
  const chooseAction = ({ id }: { id: SubscriptionAction }) => {
    chosenAction.current = id;
    setIsMenuOpen(false);
  };
  const actionHandlers: Record<SubscriptionAction, (subscription: CustomerSubscription) => unknown> = {
    [SubscriptionAction.SIGN]: sign,
    [SubscriptionAction.CREATE_AVTALEGIRO_CONSENT]: (subscription) => createConsent(subscription, CONSENT_RETURN_URL),
    [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE]: certificate.openPeriodPage,
  };
  /** Runs the action that was chosen in the menu. Called after the menu has closed, because an open menu would cover
   * whatever the action opens. */
  const runChosenAction = () => {
    const action = chosenAction.current;
    chosenAction.current = undefined;
    if (action !== undefined && menuSubscription && !isBusy) void actionHandlers[action](menuSubscription);
  };

  return {
    isLoading: (customerId !== null && isSubscriptionsLoading !== false) || Boolean(isProductsLoading),
    /** A failed reload doesn't count while the page can still show the subscriptions from before. */
    hasFailed: hasFailed && subscriptions.length === 0,
    load,
    groups: groupSubscriptions(subscriptions),
    openMenu,
    menu: {
      drawerVisible: isMenuOpen,
      setDrawerVisible: setIsMenuOpen,
      options: menuSubscription
        ? getSubscriptionMenu(menuSubscription).map(({ text, ...entry }) => ({ ...entry, name: t(text) }))
        : [],
      onPressItem: chooseAction,
      onModalHide: runChosenAction,
    },
    certificateMessage: certificate.message,
    bankPageProps: registrationPage && {
      url: registrationPage.url,
      returnUrl: MY_SUBSCRIPTIONS_URL,
      /** Returns true, which means "the URL contained a result". Every URL does: without an error, the setup has
       * succeeded. */
      onReturn: (parameters: ReturnUrlParameters) => {
        updateConsentStatus(parameters);
        return true;
      },
      /** Reloads the subscriptions, because the member may have completed the setup before pressing Back. */
      onPressBack: () => {
        updateConsentStatus({ error: 'LEFT' });
        load();
      },
    },
  };
}
