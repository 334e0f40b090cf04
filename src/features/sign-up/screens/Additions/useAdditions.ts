import { useEffect, useEffectEvent, useState } from 'react';
import { createOrUpdateSubscriptionOrder } from '@/features/commerce/store/orders/subscriptionOrder';
import type { ProductAddition } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { type ErrorMessage, getMainErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getName } from '@/ui-kit/rules/customerTexts';
import { a11yAnnounceMessage } from '@/ui-kit/util/a11y';
import {
  type ChosenAddition,
  getPreselected,
  getStillOffered,
  getWantedAdditions,
  removeOne,
  sortAdditions,
} from '../../rules/additions';
import type { StepProps } from '../../rules/steps';
import { useCustomerType } from '../../useCustomerType';
import { useLoadAdditions } from '../../useLoadAdditions';

export type AdditionsProps = StepProps & {
  /** They outlive the page. Null while nobody has chosen, nor has anything been chosen for him. */
  additions: ChosenAddition[] | null;
  setAdditions: (change: (earlier: ChosenAddition[] | null) => ChosenAddition[] | null) => void;
};

const isRefusal = ({ code }: ErrorMessage) => code !== SOMETHING_WENT_WRONG;

/** Lets a buyer add to the chosen membership, and has the club make the order. Where nothing can be added, it is made at
 * once. */
export function useAdditions({ activeTabIndex, setActiveTabIndex, additions: held, setAdditions }: AdditionsProps) {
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
  const order = useAppSelector((state) => state.orders.createdOrder);
  const isMember = Boolean(customerId);
  const additions = held ?? [];
  const { main, suggestions } = sortAdditions(offers, { isMember, subscription });
  const chosen = getStillOffered(offers, { isMember, subscription }, additions);
  const isNothingOffered = isLoaded && !hasLoadFailed && main.length + suggestions.length === 0;
  const [isOrdering, setIsOrdering] = useState(false);
  const [orderError, setOrderError] = useState<ErrorMessage>();

  const isLeft = useIsLeft();
  const makeOrder = useOneAtATime(async () => {
    if (!facility || !subscription) return;
    setIsOrdering(true);
    setOrderError(undefined);
    const { error } = await dispatch(
      createOrUpdateSubscriptionOrder(
        facility.id,
        subscription.id,
        profile?.birthDate ?? person?.birthDate ?? '',
        getWantedAdditions(offers, { isMember, subscription }, chosen),
        customerId ?? undefined,
        customerType,
        isMember || isNothingOffered ? undefined : { name: getName(person), target: person?.email ?? '' },
        order?.businessUnit.id === facility.id ? order.id : undefined,
      ),
    );
    if (isLeft()) return;
    setIsOrdering(false);
    if (!error) return setActiveTabIndex(activeTabIndex + 1);
    setOrderError(error);
    if (isNothingOffered) return;
    const text = getMainErrorMessage(error.code, error.options, t) ?? '';
    if (isRefusal(error)) a11yAnnounceMessage(text);
    else showToast(text, 'error');
  });

  const preselect = useEffectEvent(() => {
    const preselected = getPreselected(offers, { isMember, subscription });
    if (preselected.length > 0) setAdditions((earlier) => earlier ?? preselected);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another offer, or another buyer, may bring the first of them
  useEffect(() => {
    if (isLoaded) preselect();
  }, [isLoaded, offers, isMember]);

  const passBy = useEffectEvent(makeOrder);
  useEffect(() => {
    if (isNothingOffered) void passBy();
  }, [isNothingOffered]);

  /** What the club refuses is not tried again as it is: each try leaves an order there. */
  const refusal = orderError && isRefusal(orderError) ? orderError : undefined;
  const change = (choose: (earlier: ChosenAddition[]) => ChosenAddition[]) => {
    setOrderError(undefined);
    setAdditions((earlier) => choose(earlier ?? []));
  };

  const count = ({ addition }: ProductAddition) => additions.filter(({ id }) => id === addition.id).length;
  return {
    main,
    suggestions,
    isMember,
    isLoading: !isLoaded || (isNothingOffered && !orderError),
    isNothingOffered,
    refusal: getMainErrorMessage(refusal?.code, refusal?.options, t),
    /** For a page that has nothing else to show. */
    retry: (hasLoadFailed && load) || (isNothingOffered && orderError && makeOrder) || undefined,
    canOrder: !isOrdering && !refusal,
    count,
    add: ({ addition }: ProductAddition) => change((earlier) => [...earlier, addition]),
    remove: ({ addition }: ProductAddition) => change((earlier) => removeOne(earlier, addition.id)),
    next: () => {
      if (chosen.some(({ allowedToOrder }) => allowedToOrder === false))
        showToast(t('subscription:notEligibleForSubscription'), 'error');
      else void makeOrder();
    },
  };
}
