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

const returnAddress = `${MY_SUBSCRIPTIONS_URL}?created=DIRECT_DEBIT_NO`;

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
  // biome-ignore lint/correctness/useExhaustiveDependencies: the server answers in the member's language
  useEffect(load, [load, language]);
  const loadRequiredActions = useLoadRequiredActionsInMyPages();
  useEffect(() => loadRequiredActions, [loadRequiredActions]);

  const certificate = usePaymentCertificate();
  const [sign, isSigning, clearSigning] = useSubscriptionSignature();
  const [createConsent, registrationPage, isCreatingConsent, endRegistration, clearConsent] =
    useAvtalegiroConsentCreator();
  const isBusy = isSigning || isCreatingConsent || certificate.isSent;

  const [managed, setManaged] = useState<CustomerSubscription>();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const chosen = useRef<SubscriptionAction>(undefined);
  const openMenu = (subscription: CustomerSubscription) => {
    if (isBusy) return;
    chosen.current = undefined;
    setManaged(subscription);
    setIsMenuOpen(true);
    clearSigning();
    clearConsent();
  };
  const choose = ({ id }: { id: SubscriptionAction }) => {
    chosen.current = id;
    setIsMenuOpen(false);
  };
  const actions: Record<SubscriptionAction, (subscription: CustomerSubscription) => unknown> = {
    [SubscriptionAction.SIGN]: sign,
    [SubscriptionAction.CREATE_AVTALEGIRO_CONSENT]: (subscription) => createConsent(subscription, returnAddress),
    [SubscriptionAction.CREATE_PAYMENT_CERTIFICATE]: certificate.askForPeriod,
  };
  /** Only once the drawer is out of sight: it would cover what the action opens. */
  const runChosen = () => {
    const action = chosen.current;
    chosen.current = undefined;
    if (action !== undefined && managed && !isBusy) void actions[action](managed);
  };

  return {
    isLoading: (customerId !== null && isSubscriptionsLoading !== false) || Boolean(isProductsLoading),
    hasFailed: hasFailed && subscriptions.length === 0,
    load,
    groups: groupSubscriptions(subscriptions),
    openMenu,
    menu: {
      drawerVisible: isMenuOpen,
      setDrawerVisible: setIsMenuOpen,
      options: managed ? getSubscriptionMenu(managed).map(({ text, ...entry }) => ({ ...entry, name: t(text) })) : [],
      onPressItem: choose,
      onModalHide: runChosen,
    },
    certificateMessage: certificate.message,
    registration: registrationPage && {
      url: registrationPage.url,
      returnAddress: MY_SUBSCRIPTIONS_URL,
      /** Any return ends it: only an error says that it failed. */
      onReturn: (parameters: ReturnUrlParameters) => {
        endRegistration(parameters);
        return true;
      },
      /** Nobody knows how far the member came: the list tells. */
      onPressBack: () => {
        endRegistration({ error: 'LEFT' });
        load();
      },
    },
  };
}
