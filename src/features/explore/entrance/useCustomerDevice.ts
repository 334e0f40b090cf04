import { useCallback, useEffect } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { afterNextFrame } from '@/foundation/util/afterNextFrame';
import { registerPhone } from './registerPhone';

/** Loads the list of the member's phones, and returns a function that adds this phone to it. */
export function useCustomerDevice() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector((state) => state.auth.customerId);

  useEffect(
    () => (customerId ? afterNextFrame(() => void dispatch(getCustomerDevices(customerId))) : undefined),
    [dispatch, customerId],
  );

  return { addDevice: useCallback(() => dispatch(registerPhone()), [dispatch]) };
}
