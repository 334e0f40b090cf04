/*
 * Holds the state of a booked service's page and carries out its cancellation. The kind of
 * cancellation is derived once per render from the booking, and that one value selects the
 * confirmation text, the refund flag of the request and the toast afterwards. What the member
 * confirms therefore matches what is requested.
 */
import { useState } from 'react';
import { getBookings } from '@/features/classes/store/bookings/operations';
import { resetServiceCancellationState } from '@/features/commerce/store/services/actions';
import { cancelServiceBooking } from '@/features/commerce/store/services/operations';
import type { ServiceBooking, ServiceCancellation } from '@/foundation/models/records';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import type { TranslationKey } from '@/translations/tables';
import { getServiceCancelType, type ServiceCancelType } from '../../rules/getServiceCancelType';
import { useServiceProduct } from './useServiceProduct';

/**
 * The record type makes the compiler demand a text for each cancel type, so a new type can't be
 * added without one.
 */
const confirmationKeys: Record<ServiceCancelType, TranslationKey> = {
  CANCEL: 'services:serviceCancelMsg',
  CANCEL_WITHOUT_REFUND: 'services:noRefundCancelMsg',
  CANCEL_WITH_REFUND: 'services:refundCancelMsg',
};

export function useOwnBooking(booking: ServiceBooking) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { getFormattedPrice } = useCurrencyFormatter();
  const { goBack } = useAppNavigation();
  const { id, serviceProduct, businessUnit, isDebited } = booking;
  const customerId = useAppSelector((state) => state.auth.customerId);
  const allowsCancelling = useSetting('allowCancelServiceBooking', businessUnit?.id);
  const allowsCancellingDebited = useSetting('allowCancelDebitedServiceBooking', businessUnit?.id);
  const details = useServiceProduct(serviceProduct?.id, businessUnit?.id);
  // The price stored with the booking comes first. The product's price is only a fallback and is
  // undefined until the details have loaded.
  const price = booking.price ?? details.product?.price;
  const cancelType = getServiceCancelType(booking);
  const isRefundable = cancelType === 'CANCEL_WITH_REFUND';
  const [isCancelDialogOpen, setIsCancelDialogOpen] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);

  // Called only if the cancellation itself succeeded. The error toast here means that a refund was
  // expected but `refundResult` is falsy, so the booking is cancelled all the same.
  const showCancellationToast = ({ refundResult }: ServiceCancellation) => {
    const service = serviceProduct?.name ?? '';
    if (refundResult) showToast(t('services:serviceCancelSuccessWithRefund', { service }), 'success');
    else if (isRefundable) showToast(t('services:failedRefund', { service }), 'error');
    else showToast(t('services:serviceCancelSuccessWithoutRefund', { service }), 'success');
  };
  const cancel = useIgnoreWhileRunning(async () => {
    if (!customerId) return;
    setIsCancelling(true);
    // `result` and `error` are local copies of the outcome, so the toasts below still work after
    // the cancellation state in the store has been reset.
    const { result, error } = await dispatch(cancelServiceBooking(customerId, id, isRefundable));
    // Not awaited, so the dialog closes without waiting for the list.
    void dispatch(getBookings(customerId));
    setIsCancelling(false);
    setIsCancelDialogOpen(false);
    dispatch(resetServiceCancellationState());
    if (error) showToast(t(`errors:${error.code}`, error.options), 'error');
    else showCancellationToast(result);
    goBack(); // even after an error, because the reloaded list shows whether the booking still exists
  });

  // `canCancel` needs the general setting in every case, and the second setting only for a debited
  // booking. With the first on and the second off, a booking that isn't debited gives true &&
  // (true || false), so it can be cancelled, while a debited one gives true && (false || false)
  // and gets no button.
  return {
    ...details,
    price,
    canCancel: Boolean(allowsCancelling && (!isDebited || allowsCancellingDebited)),
    cancelType,
    confirmationText: t(confirmationKeys[cancelType], { amount: getFormattedPrice(price) }),
    isCancelDialogOpen,
    setIsCancelDialogOpen,
    isCancelling,
    cancel: () => void cancel(),
  };
}
