import { setCustomerDevice } from '@/features/accounts/store/customer/actions';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { CustomersService } from '@/foundation/api/CustomersService';
import type { CustomerDevice } from '@/foundation/models/records';
import { keepToSession, watchSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getFcmToken } from '@/foundation/util/push';
import { getDeviceId, getDeviceModel, getManufacturer, getPlatformName } from '@/platform/deviceInfo';
import { getLatestPrimaryDevice } from '../rules/primaryDevice';

type Phone = Omit<CustomerDevice, 'id' | 'lastBecamePrimary'>;

/** By login. The club may list a new phone under another id: to have added it once is enough. */
const additions = new WeakMap<object, Promise<void>>();

/** The first phone of all may open doors at once. */
const addPhone =
  (customerId: number, phone: Phone, devices: CustomerDevice[]): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const checkSession = keepToSession(getState);
    const { id } = await CustomersService.addCustomerDevice(customerId, phone);
    checkSession();
    if (!getLatestPrimaryDevice(devices)) await CustomersService.setPrimaryDevice(customerId, id);
    checkSession();
    await dispatch(getCustomerDevices(customerId));
  };

/** Finds this phone among the member's, or adds it. Answers whether it is one of them. */
export const registerPhone = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = watchSession(getState);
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
  const findPhone = (list: CustomerDevice[] | null) => list?.find(({ deviceId }) => deviceId === phone.deviceId);
  if (!isSameSession()) return false;
  if (!findPhone(devices)) {
    const addition = additions.get(session) ?? dispatch(addPhone(customerId, phone, devices));
    additions.set(session, addition);
    await addition.catch((error: unknown) => {
      additions.delete(session);
      throw error;
    });
    if (!isSameSession()) return false;
  }
  const known = findPhone(devices) ?? findPhone(getState().customer.devices);
  if (!known) return false;
  dispatch(setCustomerDevice(known));
  // A token that could not be read must not replace a good one.
  if (token && token !== known.firebaseToken) await CustomersService.addCustomerDevice(customerId, phone);
  return true;
};
