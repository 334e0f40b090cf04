import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { getFieldErrorMessageOrGenericErrorMessage } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { clearOrdersErrorMessages } from './store/orders/actions';
import { applyCouponOnOrder } from './store/orders/operations';

/** Lets the member apply a coupon to the cart (`forCart`) or to the order of a sign-up. `couponModal` holds the props
 * of `MCouponModal`. */
export function useCoupon(orderId?: number, { forCart = false } = {}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isOpenModal, setIsOpenModal] = useState(false);
  const [couponCode, setCouponCode] = useState('');
  const isApplyCouponLoading = useAppSelector((state) => state.orders.isApplyCouponLoading);
  const isSuccessApplyCoupon = useAppSelector((state) => state.orders.isSuccessApplyCoupon);
  const error = useAppSelector((state) => state.orders.applyCouponError);
  const errorOptions = useAppSelector((state) => state.orders.applyCouponErrorOptions);
  const fieldErrors = useAppSelector((state) => state.orders.applyCouponFieldErrors);
  const couponCodeDisplayError =
    getFieldErrorMessageOrGenericErrorMessage('couponName', error, errorOptions, fieldErrors, t, {
      FIELD_MANDATORY: t('errors:CUSTOM_COUPON_CODE_REQUIRED'),
      ID_NOT_FOUND: t('errors:CUSTOM_COUPON_CODE_NOT_FOUND'),
    }) ?? '';
  return {
    /** The coupon code that was accepted most recently on this page, or an empty string. */
    couponCode,
    openCouponModal: () => setIsOpenModal(true),
    couponModal: {
      isOpenModal,
      onAdd: (code: string) => {
        if (orderId) void dispatch(applyCouponOnOrder(orderId, code, forCart));
      },
      onCloseModal: () => {
        dispatch(clearOrdersErrorMessages()); // also resets `isSuccessApplyCoupon`
        setIsOpenModal(false);
      },
      setCouponCode, // called once the server has accepted the code
      isApplyCouponLoading,
      isSuccessApplyCoupon,
      couponCodeDisplayError,
    },
  };
}
