/*
 * Turns a press on a class button into a dialog, a page change or a request. A press passes a row
 * of checks in `handlePress`, and what gets through reaches `performAction`, either directly or
 * after the terms are accepted. `dialog` says which dialog is open, and `pendingAction` which
 * request is running, so that buttons and dialogs can be blocked meanwhile. After a booking or
 * cancellation, the bookings are loaded again, and after a failure usually the class too.
 */
import { useRef, useState } from 'react';
import { createANewOrderWithGroupActivityForCart } from '@/features/commerce/store/orders/cartOperations';
import { useCart } from '@/features/commerce/useCart';
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { createErrorMessage, type ErrorMessage, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { GroupActivityActions } from '../../rules/actionButton';
import { isNoShowFeeError } from '../../rules/bookingStatus';
import { getClassButtons } from '../../rules/classButtons';
import { getBookings } from '../../store/bookings/operations';
import {
  acceptBookingTerms,
  bookGroupActivity,
  cancelGroupActivityBooking,
} from '../../store/groupActivities/operations';
import type { ClassDetails } from './useClassDetails';

/** Keeps the toast above the buttons of the success page. */
const aboveButtons = { marginBottom: 160 };

/**
 * One value for all dialogs, so opening one replaces another. Null means that none is open.
 */
type Dialog = 'GUEST' | 'TERMS' | 'CANCELLATION' | 'NO_SHOW_FEE' | 'IN_CART';

/** Handles the buttons of a class and the dialogs that they open. */
export function useClassActions({
  groupActivityId,
  businessUnitId,
  customerId,
  details,
  booking,
  validValueCards,
  isLoading,
  reload,
}: ClassDetails) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { goBack, isFocused, navigate, replace } = useAppNavigation();
  const { order: cart, countItemsInCart, isGroupActivityInCart } = useCart();
  const hasAcceptedTerms = useAppSelector((state) => Boolean(state.customer.customerProfile?.acceptedBookingTerms));
  // Decided by the facility of the class. Without this setting, a no-show fee error appears as an
  // ordinary toast.
  const canPayNoShowFee = Boolean(useSetting('allowReleaseSuspension', businessUnitId));
  const [dialog, setDialog] = useState<Dialog | null>(null);
  /** The booking that the cancellation dialog is about. `booking` may change while the dialog is open, because the
   * server may move the member from the waiting list into the class. */
  const [bookingToCancel, setBookingToCancel] = useState<ClassDetails['booking']>(null);
  /** The action to continue with once the terms are accepted. Closing the dialog clears it. */
  const actionAfterTerms = useRef<GroupActivityActions>(null);
  /** The request that the member is waiting for. */
  const [pendingAction, setPendingAction] = useState<'BOOKING' | 'CANCELLING' | 'ADDING_TO_CART' | null>(null);
  const closeDialog = () => {
    actionAfterTerms.current = null;
    setDialog(null);
  };

  const showError = ({ code, options }: ErrorMessage) => showToast(t(`errors:${code}`, options), 'error');

  /** Shows the error, then reloads the class, because the request may have succeeded although its response got lost. If
   * the member has left the page, only their bookings are reloaded, so that the page they are on now doesn't change. */
  const handleFailure = async (error: ErrorMessage) => {
    if (isFocused() && canPayNoShowFee && isNoShowFeeError('failed', error.code)) setDialog('NO_SHOW_FEE');
    else showError(error);
    // Awaited, so that `pendingAction` stays set and the buttons stay busy until the reload has
    // finished.
    await (isFocused() || !customerId ? reload() : dispatch(getBookings(customerId)));
  };

  const book = async () => {
    // These values belong to the render whose handler is running. A booking that arrives during
    // the terms request isn't noticed here.
    if (!customerId || !details || booking) return;
    const { result, error } = await dispatch(bookGroupActivity(customerId, groupActivityId));
    if (error) {
      await handleFailure(error);
      return;
    }
    // Not awaited, so the member sees the result without waiting for the list.
    void dispatch(getBookings(customerId));
    // A full class can lead to a place on the waiting list instead, and then the member stays on
    // this page. For a real booking, `replace` takes this page out of the history, so going back
    // from the success page doesn't return to it.
    if (result.type === 'groupActivityBooking') {
      replace('BookingSuccess', { groupActivity: details.groupActivity, businessUnitId });
      showToast(t('groupActivityDetailsPage:successfullyClassBooked'), 'success', aboveButtons);
    } else {
      showToast(t('groupActivityDetailsPage:waitingListAdded'), 'success');
    }
  };

  const addToCart = async () => {
    const { result, error } = await dispatch(createANewOrderWithGroupActivityForCart(businessUnitId, groupActivityId));
    // Success means that the returned order contains this class. If the order holds only classes 5
    // and 9 and the member added 7, `isAdded` is false, and the general error is shown even though
    // the request gave none.
    const isAdded = result?.groupActivityItems?.some((item) => item.groupActivityItemId === groupActivityId);
    if (isAdded) setDialog('IN_CART');
    else showError(error ?? createErrorMessage(SOMETHING_WENT_WRONG));
  };

  // Expects that the checks in `handlePress` are done. Value cards have their own page and send no
  // request here, and every action other than `ADD_TO_CART` books the class.
  const performAction = async (action: GroupActivityActions) => {
    if (action === GroupActivityActions.BOOK_NOW_VALUE_CARD) {
      if (details) navigate('BookNowWithValueCards', { groupActivity: details.groupActivity });
      return;
    }
    const isForCart = action === GroupActivityActions.ADD_TO_CART;
    // `ADDING_TO_CART` makes the page show a loading card instead of the class, while `BOOKING`
    // leaves the class visible.
    setPendingAction(isForCart ? 'ADDING_TO_CART' : 'BOOKING');
    await (isForCart ? addToCart() : book());
    setPendingAction(null);
  };

  const acceptTermsAndContinue = async () => {
    if (!customerId) return;
    setPendingAction('BOOKING');
    const { error } = await dispatch(acceptBookingTerms(customerId));
    setPendingAction(null);
    // Read after the request, because closing the dialog meanwhile clears it. In that case nothing
    // more happens, and even an error isn't shown.
    const action = actionAfterTerms.current;
    if (action === null) return;
    // The dialog stays open and keeps its action, so the member can press the confirm button
    // again.
    if (error) {
      showError(error);
      return;
    }
    // Clears `actionAfterTerms`, which is why the action was copied before.
    closeDialog();
    // Doesn't go through `handlePress`, because `hasAcceptedTerms` still has its old value in this
    // call and the terms dialog would open again.
    await performAction(action);
  };

  const cancelBooking = async () => {
    if (!customerId || !bookingToCancel) return;
    setPendingAction('CANCELLING');
    const { canRefund, isWaitingList } = new VyrGroupActivityBooking(bookingToCancel);
    const { result: isRefunded, error } = await dispatch(
      cancelGroupActivityBooking(customerId, bookingToCancel, canRefund()),
    );
    // Runs after a failure too, since the booking may be gone all the same.
    void dispatch(getBookings(customerId));
    // Must come before `handleFailure`, which may open the no-show fee dialog. Closing afterwards
    // would hide it.
    closeDialog();
    // The booking itself is cancelled here and only the refund failed, so this is a warning, and
    // the page closes as after a success.
    if (error?.code === 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED') {
      showToast(t('errors:CANCEL_BOOKING_SUCCESS_REFUND_FAILED', error.options), 'warning');
      goBack();
    } else if (error) {
      await handleFailure(error);
    } else {
      const successKey = isWaitingList() ? 'successfullyRemoved' : 'successfullyCancelled';
      // A refund decides the message first. Only without one does it matter whether the member
      // left the waiting list or a booked place.
      const messageKey = isRefunded ? 'refundableClassCancelSuccessMsg' : successKey;
      showToast(t(`groupActivityDetailsPage:${messageKey}`, { class: bookingToCancel.groupActivity.name }), 'success');
      goBack();
    }
    setPendingAction(null);
  };

  // An empty cart fits any facility. With 2 items from facility 5, a class of facility 8 is
  // refused, but with 0 items it is accepted.
  const isCartForOtherFacility = countItemsInCart() > 0 && cart?.businessUnit?.id !== businessUnitId;
  // The order of the checks matters. Guests are stopped first, cancelling never asks for the
  // terms, and a cart of another facility is reported before the member has to accept terms for
  // nothing.
  const handlePress = async (action: GroupActivityActions) => {
    if (!customerId) {
      setDialog('GUEST');
    } else if (action === GroupActivityActions.CANCEL_CLASS || action === GroupActivityActions.DROP_FROM_WAITING_LIST) {
      setBookingToCancel(booking);
      setDialog('CANCELLATION');
    } else if (action === GroupActivityActions.ADD_TO_CART && isCartForOtherFacility) {
      const facilityNames = {
        selectedBusinessUnit: cart?.businessUnit?.name ?? '',
        groupActivityBusinessUnit: details?.groupActivity.businessUnit?.name ?? '',
      };
      showToast(t('groupActivityDetailsPage:facilityChangeMessage', facilityNames), 'error');
    } else if (!hasAcceptedTerms) {
      actionAfterTerms.current = action;
      setDialog('TERMS');
    } else {
      await performAction(action);
    }
  };

  return {
    dialog,
    closeDialog,
    bookingToCancel,
    pendingAction,
    buttons: details
      ? getClassButtons({
          ...details,
          booking,
          hasValueCard: validValueCards.length > 0,
          isInCart: isGroupActivityInCart(groupActivityId),
          isBusy: isLoading || pendingAction !== null,
        })
      : [],
    handlePress: useIgnoreWhileRunning(handlePress),
    acceptTermsAndContinue: useIgnoreWhileRunning(acceptTermsAndContinue),
    cancelBooking: useIgnoreWhileRunning(cancelBooking),
    countItemsInCart,
    // Navigating doesn't change `dialog`, so it is closed explicitly.
    goToCart: () => {
      closeDialog();
      navigate('Cart');
    },
    bookMore: () => {
      closeDialog();
      goBack();
    },
    // Navigates first, so that the page doesn't wait for the tracking.
    openInformation: async () => {
      navigate('InfoDetail', { businessUnitId });
      await trackEvent('Clicked on the booking information', 'Classes', 'Click');
    },
  };
}
/**
 * Derived from the returned object, so a change there reaches the components that take `actions`.
 */
export type ClassActions = ReturnType<typeof useClassActions>;
