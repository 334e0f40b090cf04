import { useEffect, useState } from 'react';
import { resetCart } from '@/features/commerce/store/orders/actions';
import { getCartDetails } from '@/features/commerce/store/orders/cartOperations';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { getPaymentResultMessage } from '../../rules/getPaymentResultMessage';
import { clearReceiptData } from '../../store/receipts/actions';
import { useOrderOfReceipt } from '../../useOrderOfReceipt';
import { useReceipt } from '../../useReceipt';

/** Loads the receipt and the order of a payment that has just ended. The route's parameters say how it ended. */
export function useReceiptScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { goBack, navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const params = useRouteParams('Receipt');
  const { receiptID, orderID, error, modalDisplayed = false, isNoShowFeeOrder = false } = params;
  const isPaidLater = Boolean(params.payLater);
  const hasFailed = Boolean(error) || !(receiptID || orderID);

  const { receipt, isReceiptLoading } = useReceipt(Number(receiptID) || null);
  const { order, isOrderLoading, ignoreLateOrder } = useOrderOfReceipt(Number(orderID) || null);
  /** The id of the cart if its payment has failed, otherwise 0. This cart is reloaded, because it may have changed. */
  const unpaidCartId = error && !isNoShowFeeOrder ? Number(orderID) : 0;
  useEffect(() => {
    if (unpaidCartId) void dispatch(getCartDetails(unpaidCartId));
  }, [dispatch, unpaidCartId]);
  useEffect(
    () => () => {
      dispatch(clearReceiptData());
    },
    [dispatch],
  );

  // `modalDisplayed` is true if the previous page has already told the member the result.
  const [isResultDialogOpen, setIsResultDialogOpen] = useState(false);
  useEffect(() => {
    if (!modalDisplayed && (receiptID || orderID || error)) setIsResultDialogOpen(true);
  }, [receiptID, orderID, error, modalDisplayed]);
  const closeResultDialog = () => {
    setIsResultDialogOpen(false);
    ignoreLateOrder();
  };

  /** After a no-show fee, opens the Classes tab and leaves the cart alone. Otherwise opens the home page, and empties
   * the cart if the payment succeeded. */
  const leavePage = () => {
    closeResultDialog();
    if (isNoShowFeeOrder) {
      const [screen, classesParams] = getNavigationArgsForClassesPage();
      navigate('BottomTab', { screen, params: classesParams });
      if (!hasFailed) showToast(t('groupActivityDetailsPage:noShowFeePaidSuccessMessage'), 'success');
      return;
    }
    returnHome();
    if (!hasFailed) dispatch(resetCart());
  };
  const returnToPayment = () => {
    closeResultDialog();
    goBack();
  };
  useHardwareBack(ignoreBackPress);

  return {
    isLoading: !receipt && (isReceiptLoading || isOrderLoading),
    receipt,
    /** Until the order has loaded, this is the order that the previous page has passed on, if any. */
    order: order ?? params.orderDetails ?? null,
    isNoShowFeeOrder,
    isPaidLater,
    hasFailed,
    resultMessage: getPaymentResultMessage({ hasFailed, isPaidLater, isNoShowFee: isNoShowFeeOrder }),
    isResultDialogOpen,
    closeResultDialog,
    returnToPayment,
    leavePage,
  };
}

/** Disables the back key. The page has its own buttons for leaving it. */
const ignoreBackPress = () => {};
