import { useRef, useState } from 'react';
import { createANewOrderWithGroupActivityForCart } from '@/features/commerce/store/orders/cartOperations';
import { useCart } from '@/features/commerce/useCart';
import { VyrGroupActivityBooking } from '@/foundation/models/VyrGroupActivityBooking';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useSetting } from '@/foundation/store/useSetting';
import { trackEvent } from '@/foundation/util/analytics';
import { type ErrorMessage, ownError, SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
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

/** Of the page on which a booking ends. */
const aboveButtons = { marginBottom: 160 };

type Dialog = 'GUEST' | 'TERMS' | 'CANCELLATION' | 'NO_SHOW_FEE' | 'IN_CART';

/** What the buttons of a class do, and the questions that they ask first. */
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
  const canPayNoShowFee = Boolean(useSetting('allowReleaseSuspension', businessUnitId));
  const [dialog, setDialog] = useState<Dialog | null>(null);
  /** What the member is asked about. Meanwhile the club may have moved him from its waiting list into the class. */
  const [askedBooking, setAskedBooking] = useState<ClassDetails['booking']>(null);
  /** Goes on once the terms are accepted, unless they were closed before. */
  const waitingAction = useRef<GroupActivityActions>(null);
  /** What the member waits for. */
  const [work, setWork] = useState<'BOOKING' | 'CANCELLING' | 'ADDING_TO_CART' | null>(null);
  const closeDialog = () => {
    waitingAction.current = null;
    setDialog(null);
  };

  const tellError = ({ code, options }: ErrorMessage) => showToast(t(`errors:${code}`, options), 'error');

  /** A request without an answer may have been heard all the same: the club is asked before anything is tried again.
   * Who has gone on meanwhile keeps the class that he looks at now. */
  const afterFailure = async (error: ErrorMessage) => {
    if (isFocused() && canPayNoShowFee && isNoShowFeeError('failed', error.code)) setDialog('NO_SHOW_FEE');
    else tellError(error);
    await (isFocused() || !customerId ? reload() : dispatch(getBookings(customerId)));
  };

  const book = async () => {
    if (!customerId || !details || booking) return;
    const { result, error } = await dispatch(bookGroupActivity(customerId, groupActivityId));
    if (error) {
      await afterFailure(error);
      return;
    }
    void dispatch(getBookings(customerId));
    if (result.type === 'groupActivityBooking') {
      replace('BookingSuccess', { groupActivity: details.groupActivity, businessUnitId });
      showToast(t('groupActivityDetailsPage:successfullyClassBooked'), 'success', aboveButtons);
    } else {
      showToast(t('groupActivityDetailsPage:waitingListAdded'), 'success');
    }
  };

  const addToCart = async () => {
    const { result, error } = await dispatch(createANewOrderWithGroupActivityForCart(businessUnitId, groupActivityId));
    const isAdded = result?.groupActivityItems?.some((item) => item.groupActivityItemId === groupActivityId);
    if (isAdded) setDialog('IN_CART');
    else tellError(error ?? ownError(SOMETHING_WENT_WRONG));
  };

  const carryOut = async (action: GroupActivityActions) => {
    if (action === GroupActivityActions.BOOK_NOW_VALUE_CARD) {
      if (details) navigate('BookNowWithValueCards', { groupActivity: details.groupActivity });
      return;
    }
    const isForCart = action === GroupActivityActions.ADD_TO_CART;
    setWork(isForCart ? 'ADDING_TO_CART' : 'BOOKING');
    await (isForCart ? addToCart() : book());
    setWork(null);
  };

  const acceptAndGoOn = async () => {
    if (!customerId) return;
    setWork('BOOKING');
    const { error } = await dispatch(acceptBookingTerms(customerId));
    setWork(null);
    const action = waitingAction.current;
    if (action === null) return;
    if (error) {
      tellError(error);
      return;
    }
    closeDialog();
    await carryOut(action);
  };

  const cancel = async () => {
    if (!customerId || !askedBooking) return;
    setWork('CANCELLING');
    const { canRefund, isWaitingList } = new VyrGroupActivityBooking(askedBooking);
    const { result: isRefunded, error } = await dispatch(
      cancelGroupActivityBooking(customerId, askedBooking, canRefund()),
    );
    void dispatch(getBookings(customerId));
    closeDialog();
    if (error?.code === 'CANCEL_BOOKING_SUCCESS_REFUND_FAILED') {
      showToast(t('errors:CANCEL_BOOKING_SUCCESS_REFUND_FAILED', error.options), 'warning');
      goBack();
    } else if (error) {
      await afterFailure(error);
    } else {
      const done = isWaitingList() ? 'successfullyRemoved' : 'successfullyCancelled';
      const message = isRefunded ? 'refundableClassCancelSuccessMsg' : done;
      showToast(t(`groupActivityDetailsPage:${message}`, { class: askedBooking.groupActivity.name }), 'success');
      goBack();
    }
    setWork(null);
  };

  const isCartOfOtherFacility = countItemsInCart() > 0 && cart?.businessUnit?.id !== businessUnitId;
  const press = async (action: GroupActivityActions) => {
    if (!customerId) {
      setDialog('GUEST');
    } else if (action === GroupActivityActions.CANCEL_CLASS || action === GroupActivityActions.DROP_FROM_WAITING_LIST) {
      setAskedBooking(booking);
      setDialog('CANCELLATION');
    } else if (action === GroupActivityActions.ADD_TO_CART && isCartOfOtherFacility) {
      const facilities = {
        selectedBusinessUnit: cart?.businessUnit?.name ?? '',
        groupActivityBusinessUnit: details?.groupActivity.businessUnit?.name ?? '',
      };
      showToast(t('groupActivityDetailsPage:facilityChangeMessage', facilities), 'error');
    } else if (!hasAcceptedTerms) {
      waitingAction.current = action;
      setDialog('TERMS');
    } else {
      await carryOut(action);
    }
  };

  return {
    dialog,
    closeDialog,
    askedBooking,
    work,
    buttons: details
      ? getClassButtons({
          ...details,
          booking,
          hasValueCard: validValueCards.length > 0,
          isInCart: isGroupActivityInCart(groupActivityId),
          isBusy: isLoading || work !== null,
        })
      : [],
    press: useOneAtATime(press),
    acceptAndGoOn: useOneAtATime(acceptAndGoOn),
    cancel: useOneAtATime(cancel),
    countItemsInCart,
    goToCart: () => {
      closeDialog();
      navigate('Cart');
    },
    bookMore: () => {
      closeDialog();
      goBack();
    },
    openInformation: async () => {
      navigate('InfoDetail', { businessUnitId });
      await trackEvent('Clicked on the booking information', 'Classes', 'Click');
    },
  };
}
export type ClassActions = ReturnType<typeof useClassActions>;
