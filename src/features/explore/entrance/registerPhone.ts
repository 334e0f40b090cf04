import { setCustomerDevice } from '@/features/accounts/store/customer/actions';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { CustomersService } from '@/foundation/api/CustomersService';
import { tellWithinSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { getFcmToken } from '@/foundation/util/push';
import { getDeviceId, getDeviceModel, getManufacturer, getPlatformName } from '@/platform/deviceInfo';
import { getLatestPrimaryDevice } from '../rules/primaryDevice';

/** The club may list a new phone under another id: once in a login is enough. */
const addedIn = new WeakSet<object>();

/** Finds this phone among the member's, or adds it; the first phone of all may open doors at once. */
export const registerPhone = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const tell = tellWithinSession(dispatch, getState);
  const { customerId } = getState().auth;
  const { devices } = getState().customer;
  if (!customerId || !devices) return;

  const token = await getFcmToken();
  const phone = {
    deviceId: await getDeviceId(),
    deviceModel: getDeviceModel(),
    platform: getPlatformName(),
    manufaturer: getManufacturer(),
    firebaseToken: token ?? '',
  };
  const known = devices.find(({ deviceId }) => deviceId === phone.deviceId);
  if (known) {
    tell(setCustomerDevice(known));
    // A token that could not be read must not replace a good one.
    if (token && token !== known.firebaseToken) await CustomersService.addCustomerDevice(customerId, phone);
    return;
  }
  const { session } = getState();
  if (addedIn.has(session)) return;
  addedIn.add(session);
  const { id } = await CustomersService.addCustomerDevice(customerId, phone);
  if (!getLatestPrimaryDevice(devices)) await CustomersService.setPrimaryDevice(customerId, id);
  await dispatch(getCustomerDevices(customerId));
};
