import { useCallback, useEffect } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { afterDrawing } from '@/foundation/util/afterNextFrame';
import { registerPhone } from './registerPhone';

/** Loads the member's phones for whoever shows them or depends on them. */
export function useCustomerDevice() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);

  useEffect(
    () => (customerId ? afterDrawing(() => void dispatch(getCustomerDevices(customerId))) : undefined),
    [dispatch, customerId],
  );

  return { addDevice: useCallback(() => dispatch(registerPhone()), [dispatch]) };
}
