/*
 * Connects the steps of the sign-up with the store, the navigation and the checkout. The selected
 * facility, membership and customer type form the key of the form state, so a change to one of
 * them clears what was entered. Going back either moves to the previous step or, when there is
 * none, leaves the sign-up and clears the selection.
 */
import { useEffect, useState } from 'react';
import {
  clearSelectedBusinessUnit,
  clearSelectedSubscription,
  clearSSNData,
  resetSubscriptionFilters,
} from '@/features/accounts/store/subscription/actions';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { isAdditionOffered } from '../../rules/additions';
import { getPreviousStep, SubscriptionFlowStep } from '../../rules/steps';
import { cancelSignUpOperations } from '../../store/joining/queueSignUpOperation';
import { useFilteredCustomerType } from '../../useCustomerType';
import { useLoadAdditions } from '../../useLoadAdditions';
import { useReturnToStart } from '../../useReturnToStart';
import { useMembershipCheckout } from '../Confirm/useMembershipCheckout';
import { useSignUpFormState } from './useSignUpFormState';

/** Holds the current step of the sign-up and what the steps share, and handles the Back button. */
export function useSubscriptionFlow() {
  const dispatch = useAppDispatch();
  const { canGoBack, goBack, navigate } = useAppNavigation();
  const returnToStart = useReturnToStart();
  const { webCategoryId, title } = useRouteParams('Subscription');
  const isMember = useAppSelector((state) => Boolean(state.auth.customerId));
  const subscription = useAppSelector((state) => state.subscription.selectedSubscription);
  const productAdditions = useAppSelector((state) => state.products.productAdditions);
  const facilityId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.id);
  const customerType = useFilteredCustomerType();
  const [activeTabIndex, setActiveTabIndex] = useState(SubscriptionFlowStep.FACILITY);
  const [titleText, setTitleText] = useState<string>();
  // Missing values become empty parts of the key: facility 1 without a membership gives '1,'
  // followed by the customer type. Selecting membership 701 then changes the key and clears the
  // form.
  const formState = useSignUpFormState([facilityId, subscription?.id, customerType].join());
  const checkout = useMembershipCheckout(formState.pbsConsentInfo);
  const loadAdditions = useLoadAdditions();
  useEffect(loadAdditions, [loadAdditions]);

  const leave = () => {
    if (canGoBack()) goBack();
    else returnToStart();
    dispatch(clearSelectedBusinessUnit());
    dispatch(clearSelectedSubscription());
    dispatch(resetSubscriptionFilters());
  };

  const stepBack = () => {
    // Tells getPreviousStep whether at least one addition is offered for this buyer and
    // membership.
    const areAdditionsOffered = productAdditions.some((offer) => isAdditionOffered(offer, { isMember, subscription }));
    const previousStep = getPreviousStep(activeTabIndex, subscription, areAdditionsOffered);
    if (previousStep === null) return leave();
    // Stops operations that the current step has started, so that they don't continue behind the
    // previous one.
    cancelSignUpOperations();
    if (activeTabIndex === SubscriptionFlowStep.PERSONAL_DATA) dispatch(clearSSNData());
    if (activeTabIndex === SubscriptionFlowStep.CONFIRM) checkout.discardPendingLink();
    setActiveTabIndex(previousStep);
  };

  // The title from the route wins over the one that the subscription step reports through
  // setTitleText.
  return {
    activeTabIndex,
    setActiveTabIndex,
    stepBack,
    isMember,
    subscription,
    webCategoryId,
    listTitle: title ?? titleText,
    setTitleText,
    openFilter: () => navigate('SubscriptionFilter', { webCategoryId, title }),
    formState,
    checkout,
  };
}
