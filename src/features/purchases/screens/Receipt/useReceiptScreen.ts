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
import { getPaymentNews } from '../../rules/getPaymentResultMessage';
import { clearReceiptData } from '../../store/receipts/actions';
import { useOrderOfReceipt } from '../../useOrderOfReceipt';
import { useReceipt } from '../../useReceipt';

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
  const { order, isOrderLoading, stopWaiting } = useOrderOfReceipt(Number(orderID) || null);
  /** One that was refused is still the cart, which learns how it stands now. */
  const cartId = error && !isNoShowFeeOrder ? Number(orderID) : 0;
  useEffect(() => {
    if (cartId) void dispatch(getCartDetails(cartId));
  }, [dispatch, cartId]);
  useEffect(
    () => () => {
      dispatch(clearReceiptData());
    },
    [dispatch],
  );

  const [isNewsOpen, setIsNewsOpen] = useState(false);
  useEffect(() => {
    if (!modalDisplayed && (receiptID || orderID || error)) setIsNewsOpen(true);
  }, [receiptID, orderID, error, modalDisplayed]);
  const closeNews = () => {
    setIsNewsOpen(false);
    stopWaiting();
  };

  /** What could not be paid stays in the cart. */
  const leave = () => {
    closeNews();
    if (isNoShowFeeOrder) {
      const [screen, classesParams] = getNavigationArgsForClassesPage();
      navigate('BottomTab', { screen, params: classesParams });
      if (!hasFailed) showToast(t('groupActivityDetailsPage:noShowFeePaidSuccessMessage'), 'success');
      return;
    }
    returnHome();
    if (!hasFailed) dispatch(resetCart());
  };
  const payAgain = () => {
    closeNews();
    goBack();
  };
  useHardwareBack(stay);

  return {
    isLoading: !receipt && (isReceiptLoading || isOrderLoading),
    receipt,
    order: order ?? params.orderDetails ?? null,
    isNoShowFeeOrder,
    isPaidLater,
    hasFailed,
    news: getPaymentNews({ hasFailed, isPaidLater, isNoShowFee: isNoShowFeeOrder }),
    isNewsOpen,
    closeNews,
    payAgain,
    leave,
  };
}

const stay = () => {};
