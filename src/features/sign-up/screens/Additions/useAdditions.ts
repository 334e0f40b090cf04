import { useEffect, useEffectEvent, useState } from 'react';
import { createOrUpdateSubscriptionOrder } from '@/features/commerce/store/orders/subscriptionOrder';
import type { ProductAddition } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getMainErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getName } from '@/ui-kit/rules/customerTexts';
import { a11yAnnounceMessage } from '@/ui-kit/util/a11y';
import {
  type ChosenAddition,
  getAdditionsForOrder,
  getPreselectedAdditions,
  keepOfferedAdditions,
  removeOne,
  sortAdditions,
} from '../../rules/additions';
import type { StepProps } from '../../rules/steps';
import { useCustomerType } from '../../useCustomerType';
import { useLoadAdditions } from '../../useLoadAdditions';

export type AdditionsProps = StepProps & {
  /** The selected additions, which are kept when this step closes. Null until something has been selected or
   * preselected. */
  additions: ChosenAddition[] | null;
  setAdditions: (update: (previous: ChosenAddition[] | null) => ChosenAddition[] | null) => void;
};

const isRefusal = ({ code }: ErrorMessage) => code !== SOMETHING_WENT_WRONG;

/** Lets the buyer select additions to the membership, and creates the order. If no additions are offered, creates the
 * order right away and opens the next step. */
export function useAdditions({
  activeTabIndex,
  setActiveTabIndex,
  additions: savedAdditions,
  setAdditions,
}: AdditionsProps) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const load = useLoadAdditions();
  const offers = useAppSelector((state) => state.products.productAdditions);
  const isLoaded = useAppSelector((state) => state.products.isProductAdditionsLoading === false);
  const hasLoadFailed = useAppSelector((state) => Boolean(state.products.productAdditionsError));
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const customerType = useCustomerType();
  const person = useAppSelector((state) => state.subscription.personalData);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const profile = useAppSelector((state) => state.customer.customerProfile);
  const existingOrder = useAppSelector((state) => state.orders.createdOrder);
  const isMember = Boolean(customerId);
  const additions = savedAdditions ?? [];
  const { mainOffers, suggestions } = sortAdditions(offers, { isMember, subscription });
  const orderableAdditions = keepOfferedAdditions(offers, { isMember, subscription }, additions);
  const hasNoOffers = isLoaded && !hasLoadFailed && mainOffers.length + suggestions.length === 0;
  const [isOrdering, setIsOrdering] = useState(false);
  const [orderError, setOrderError] = useState<ErrorMessage>();

  const hasLeftPage = useHasLeftPage();
  const submitOrder = useIgnoreWhileRunning(async () => {
    if (!facility || !subscription) return;
    setIsOrdering(true);
    setOrderError(undefined);
    /** The person who gets the value cards. Only needed for newcomers: a member's order already has an owner. */
    const valueCardRecipient =
      isMember || hasNoOffers ? undefined : { name: getName(person), target: person?.email ?? '' };
    /** Undefined if a new order has to be created, for example because the facility has changed. */
    const orderIdToUpdate = existingOrder?.businessUnit.id === facility.id ? existingOrder.id : undefined;
    const { error } = await dispatch(
      createOrUpdateSubscriptionOrder(
        facility.id,
        subscription.id,
        profile?.birthDate ?? person?.birthDate ?? '',
        getAdditionsForOrder(offers, { isMember, subscription }, orderableAdditions),
        customerId ?? undefined,
        customerType,
        valueCardRecipient,
        orderIdToUpdate,
      ),
    );
    if (hasLeftPage()) return;
    setIsOrdering(false);
    if (!error) return setActiveTabIndex(activeTabIndex + 1);
    setOrderError(error);
    if (hasNoOffers) return;
    const text = getMainErrorMessage(error.code, error.options, t) ?? '';
    if (isRefusal(error)) a11yAnnounceMessage(text);
    else showToast(text, 'error');
  });

  const preselect = useEffectEvent(() => {
    const preselected = getPreselectedAdditions(offers, { isMember, subscription });
    if (preselected.length > 0) setAdditions((previous) => previous ?? preselected);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: new offers or a login may bring preselected additions
  useEffect(() => {
    if (isLoaded) preselect();
  }, [isLoaded, offers, isMember]);

  const skipStep = useEffectEvent(submitOrder);
  useEffect(() => {
    if (hasNoOffers) void skipStep();
  }, [hasNoOffers]);

  /** Set if the server refused the order. Next is then disabled until the selection changes, because each attempt might
   * leave another order on the server. */
  const refusal = orderError && isRefusal(orderError) ? orderError : undefined;
  const changeAdditions = (getChanged: (previous: ChosenAddition[]) => ChosenAddition[]) => {
    setOrderError(undefined);
    setAdditions((previous) => getChanged(previous ?? []));
  };

  const retryOrder = hasNoOffers && orderError ? submitOrder : undefined;
  const getQuantity = ({ addition }: ProductAddition) => additions.filter(({ id }) => id === addition.id).length;
  return {
    mainOffers,
    suggestions,
    isMember,
    isLoading: !isLoaded || (hasNoOffers && !orderError),
    hasNoOffers,
    errorMessage: getMainErrorMessage(refusal?.code, refusal?.options, t),
    /** Repeats what failed. Only set if there is nothing else to show. */
    retry: hasLoadFailed ? load : retryOrder,
    canOrder: !isOrdering && !refusal,
    getQuantity,
    add: ({ addition }: ProductAddition) => changeAdditions((previous) => [...previous, addition]),
    remove: ({ addition }: ProductAddition) => changeAdditions((previous) => removeOne(previous, addition.id)),
    next: () => {
      if (orderableAdditions.some(({ allowedToOrder }) => allowedToOrder === false))
        showToast(t('subscription:notEligibleForSubscription'), 'error');
      else void submitOrder();
    },
  };
}
