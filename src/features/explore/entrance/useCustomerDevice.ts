import { useCallback, useEffect } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { registerPhone } from './registerPhone';

/** Loads the member's phones for whoever shows them or depends on them. */
export function useCustomerDevice() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);

  useEffect(() => {
    if (customerId) void dispatch(getCustomerDevices(customerId));
  }, [dispatch, customerId]);

  return { addDevice: useCallback(() => dispatch(registerPhone()), [dispatch]) };
}
