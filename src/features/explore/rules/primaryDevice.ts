import type { CustomerDevice } from '@/foundation/models/records';
import type { RootState } from '@/foundation/store/types';
import { dayjs } from '@/foundation/util/dayjs';

/** Returns the phone that became the primary one most recently. Only this phone can open doors. */
export const getLatestPrimaryDevice = (devices: CustomerDevice[] | null) =>
  devices?.reduce<CustomerDevice | undefined>(
    (latest, device) =>
      device.lastBecamePrimary && (!latest || dayjs(device.lastBecamePrimary).isAfter(latest.lastBecamePrimary))
        ? device
        : latest,
    undefined,
  );

type DeviceState = Pick<RootState['customer'], 'devices' | 'devicesError' | 'customerDevice'>;

/** Returns whether this phone can open doors, and if not, why. */
export function getDoorAccess({ devices, devicesError, customerDevice }: DeviceState) {
  if (devicesError) return 'LIST_FAILED';
  if (!devices) return 'LOADING';
  if (!customerDevice) return 'NOT_REGISTERED';
  return getLatestPrimaryDevice(devices)?.deviceId === customerDevice.deviceId ? 'ALLOWED' : 'OTHER_PHONE';
}

/** Returns how many more days the member must wait before another phone can become the primary one. 0 if there is no
 * primary phone yet. */
export function getDaysUntilDeviceChange(primaryDevice: CustomerDevice | undefined, waitingDays = 0) {
  if (!primaryDevice) return 0;
  return Math.max(waitingDays - dayjs().diff(primaryDevice.lastBecamePrimary, 'day'), 0);
}
