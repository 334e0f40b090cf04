import { setCustomerDevice } from '@/features/accounts/store/customer/actions';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { CustomersService } from '@/foundation/api/CustomersService';
import type { CustomerDevice } from '@/foundation/models/records';
import { createSessionCheck, createSessionGuard } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getFcmToken } from '@/foundation/util/push';
import { getDeviceId, getDeviceModel, getManufacturer, getPlatformName } from '@/platform/deviceInfo';
import { getLatestPrimaryDevice } from '../rules/primaryDevice';

type Phone = Omit<CustomerDevice, 'id' | 'lastBecamePrimary'>;

/** Remembers, for each session, the operation that added this phone, so that it is added only once. Otherwise a phone
 * that the server lists under another device id would be added again after each load of the list. */
const phoneAdditions = new WeakMap<object, Promise<void>>();

/** Adds this phone to the member's devices. If none of them is the primary one yet, this phone becomes it, so that it
 * can open doors at once. */
const addPhone =
  (customerId: number, phone: Phone, devices: CustomerDevice[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const throwIfSessionChanged = createSessionGuard(getState);
    const { id } = await CustomersService.addCustomerDevice(customerId, phone);
    throwIfSessionChanged();
    if (!getLatestPrimaryDevice(devices)) await CustomersService.setPrimaryDevice(customerId, id);
    throwIfSessionChanged();
    await dispatch(getCustomerDevices(customerId));
  };

/** Adds this phone to the member's devices, unless the server already lists it, and keeps its push token up to date
 * there. Returns whether the phone is one of the member's devices now. */
export const registerPhone = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = createSessionCheck(getState);
  const { session, auth, customer } = getState();
  const { customerId } = auth;
  const { devices } = customer;
  if (!customerId || !devices) return false;

  const token = await getFcmToken();
  const phone = {
    deviceId: await getDeviceId(),
    deviceModel: getDeviceModel(),
    platform: getPlatformName(),
    manufaturer: getManufacturer(),
    firebaseToken: token ?? '',
  };
  const findThisPhone = (list: CustomerDevice[] | null) => list?.find(({ deviceId }) => deviceId === phone.deviceId);
  if (!isSameSession()) return false;
  if (!findThisPhone(devices)) {
    const phoneAddition = phoneAdditions.get(session) ?? dispatch(addPhone(customerId, phone, devices));
    phoneAdditions.set(session, phoneAddition);
    await phoneAddition.catch((error: unknown) => {
      phoneAdditions.delete(session);
      throw error;
    });
    if (!isSameSession()) return false;
  }
  const registeredPhone = findThisPhone(devices) ?? findThisPhone(getState().customer.devices);
  if (!registeredPhone) return false;
  dispatch(setCustomerDevice(registeredPhone));
  // Adding a listed phone again updates its push token. If the token could not be read, the server keeps the old one.
  if (token && token !== registeredPhone.firebaseToken) await CustomersService.addCustomerDevice(customerId, phone);
  return true;
};
