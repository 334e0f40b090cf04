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

/** The latest call of `addPhone` in each session. */
const phoneAdditions = new WeakMap<object, Promise<void>>();

/** Adds this phone to the member's devices. If the member has no primary phone yet, this one becomes the primary phone,
 * so that it can open doors right away. */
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

/** Like `addPhone`, but adds the phone only once per session, unless that fails. The server may list the phone under
 * another device id, and the app would then think that it is missing and add it again and again. */
const addPhoneOnce =
  (customerId: number, phone: Phone, devices: CustomerDevice[]): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { session } = getState();
    const phoneAddition = phoneAdditions.get(session) ?? dispatch(addPhone(customerId, phone, devices));
    phoneAdditions.set(session, phoneAddition);
    return phoneAddition.catch((error: unknown) => {
      phoneAdditions.delete(session);
      throw error;
    });
  };

/** Returns what the server stores about this phone. `firebaseToken` is empty if the push token can't be read. */
const describePhone = async (): Promise<Phone> => {
  const token = await getFcmToken();
  return {
    deviceId: await getDeviceId(),
    deviceModel: getDeviceModel(),
    platform: getPlatformName(),
    manufaturer: getManufacturer(), // the API spells it like this
    firebaseToken: token ?? '',
  };
};

/** Adds this phone to the member's devices, or updates its push token if the server already lists the phone. Returns
 * whether the list contains the phone now, and rejects if a request fails. */
export const registerPhone = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = createSessionCheck(getState);
  const { customerId } = getState().auth;
  const { devices: devicesBefore } = getState().customer;
  if (!customerId || !devicesBefore) return false; // a guest, or the list has not loaded yet

  const phone = await describePhone();
  if (!isSameSession()) return false;
  const isThisPhone = ({ deviceId }: CustomerDevice) => deviceId === phone.deviceId;
  let registeredPhone = devicesBefore.find(isThisPhone);
  if (!registeredPhone) {
    await dispatch(addPhoneOnce(customerId, phone, devicesBefore)); // also loads the list again
    if (!isSameSession()) return false;
    registeredPhone = getState().customer.devices?.find(isThisPhone);
  }
  if (!registeredPhone) return false;
  dispatch(setCustomerDevice(registeredPhone));
  // Adding a listed phone again updates its push token. If the token could not be read, the server keeps the old one.
  const hasNewToken = phone.firebaseToken !== '' && phone.firebaseToken !== registeredPhone.firebaseToken;
  if (hasNewToken) await CustomersService.addCustomerDevice(customerId, phone);
  return true;
};
