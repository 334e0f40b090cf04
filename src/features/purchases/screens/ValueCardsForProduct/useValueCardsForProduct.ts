/*
 * Ties the cards found by useCardsForClass to the member's choice, the booking request and what
 * follows from it. bookClass sends the class, the member and the chosen card, and then takes one
 * of four paths: a prompt about a no-show fee, an error toast, the success screen, or a toast
 * together with a payment link. The prompt and the bank's page are plain local state, which the
 * screen closes through the returned callbacks. What the booking leaves in the store is cleared
 * when the screen goes away.
 */
import { useEffect, useState } from 'react';
import { getGroupActivityBookings } from '@/features/classes/store/bookings/operations';
import { clearBookGroupActivityWithValueCardData } from '@/features/classes/store/groupActivities/actions';
import { bookGroupActivityWithValueCard } from '@/features/classes/store/groupActivities/operations';
import { clearOrdersErrorMessages } from '@/features/commerce/store/orders/actions';
import { PAYMENT_RESULT_URL } from '@/foundation/config/settings';
import type { PaymentLink } from '@/foundation/models/records';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getPaymentOutcome, type ReturnUrlParameters } from '@/ui-kit/rules/returnUrl';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { useCardsForClass } from './useCardsForClass';

/** Lets the member book a class and pay for it with a value card. They choose the card, unless they have only one. */
export function useValueCardsForProduct() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, replace } = useAppNavigation();
  const { groupActivity } = useRouteParams('BookNowWithValueCards');
  const { customerId, homeFacilityId, usableCards, ...loadingState } = useCardsForClass(groupActivity);
  const [chosenNumber, setChosenNumber] = useState<string | null>(null);
  const [isBooking, setIsBooking] = useState(false);
  const [isNoShowFeePromptOpen, setIsNoShowFeePromptOpen] = useState(false);
  const [paymentLink, setPaymentLink] = useState<PaymentLink | null>(null);
  // A single usable card takes precedence over chosenNumber, so nothing has to be chosen. With two
  // or more cards, chosenCard stays undefined until chosenNumber matches one of them, and becomes
  // undefined again if a reload removes that card from the list.
  const onlyCard = usableCards.length === 1 ? usableCards[0] : undefined;
  const chosenCard = onlyCard ?? usableCards.find((card) => card.getNumber() === chosenNumber);

  // The effect only has a cleanup, so nothing is dispatched on mount. Without it, the result or
  // error of this booking would still be in the store when the next screen reads it.
  useEffect(
    () => () => {
      dispatch(clearBookGroupActivityWithValueCardData());
      dispatch(clearOrdersErrorMessages());
    },
    [dispatch],
  );
  // goBack is skipped while a booking is being sent, because the member would otherwise leave
  // before its outcome is shown.
  useHardwareBack(() => !isBooking && goBack());

  const bookClass = useIgnoreWhileRunning(async () => {
    if (!groupActivity || !customerId || !chosenCard) return;
    setIsBooking(true);
    const { result, error } = await dispatch(
      bookGroupActivityWithValueCard(groupActivity.id, customerId, chosenCard.getNumber(), PAYMENT_RESULT_URL),
    );
    setIsBooking(false);
    // Checked before the general error branch, because this error opens a prompt instead of a
    // toast.
    if (error?.code === 'TOO_MANY_NOSHOWS') {
      setIsNoShowFeePromptOpen(true);
      return;
    }
    if (error) {
      showToast(t(`errors:${error.code}`, error.options), 'error');
      return;
    }
    // Not awaited, so the success screen doesn't have to wait for the reloaded bookings.
    void dispatch(getGroupActivityBookings(customerId));
    if (result.booking.type === 'groupActivityBooking') {
      const businessUnitId = groupActivity.businessUnit.id;
      replace('BookingSuccess', { groupActivity, businessUnitId, isValueCard: true, valueCardApplied: chosenCard });
      return;
    }
    // Not expected, because the request excludes the waiting list. If the server uses it anyway, the member may have to
    // pay for the place on the bank's page.
    showToast(t('groupActivityDetailsPage:waitingListAdded'), 'success');
    setPaymentLink(result.paymentLink);
  });

  return {
    ...loadingState,
    businessUnitId: groupActivity?.businessUnit.id,
    homeFacilityId,
    usableCards,
    chosenCard,
    setChosenNumber,
    bookClass,
    isBooking,
    isNoShowFeePromptOpen,
    closeNoShowFeePrompt: () => setIsNoShowFeePromptOpen(false),
    paymentLink,
    closeBankPage: () => setPaymentLink(null),
    /** Closes the bank's page if the URL says how the payment ended. Otherwise returns false, so that the page gets a
     * back button. */
    handleReturnFromBank: (parameters: ReturnUrlParameters) => {
      const hasEnded = getPaymentOutcome('order', parameters) !== null;
      if (hasEnded) setPaymentLink(null);
      return hasEnded;
    },
  };
}
