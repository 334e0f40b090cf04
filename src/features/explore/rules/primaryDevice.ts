import type { CustomerDevice } from '@/foundation/models/records';
import type { RootState } from '@/foundation/store/types';
import { dayjs } from '@/foundation/util/dayjs';

/** The one phone that may open doors: the last one that was chosen for it. */
export const getLatestPrimaryDevice = (devices: CustomerDevice[] | null) =>
  devices?.reduce<CustomerDevice | undefined>(
    (latest, device) =>
      device.lastBecamePrimary && (!latest || dayjs(device.lastBecamePrimary).isAfter(latest.lastBecamePrimary))
        ? device
        : latest,
    undefined,
  );

type Devices = Pick<RootState['customer'], 'devices' | 'devicesError' | 'customerDevice'>;

/** Whether this phone may open doors, and if not, why. */
export function getDoorAccess({ devices, devicesError, customerDevice }: Devices) {
  if (devicesError) return 'LIST_FAILED';
  if (!devices) return 'LOADING';
  if (!customerDevice) return 'NOT_REGISTERED';
  return getLatestPrimaryDevice(devices)?.deviceId === customerDevice.deviceId ? 'ALLOWED' : 'OTHER_PHONE';
}

/** None where no phone was chosen yet, and where the club sets no waiting period. */
export function getDaysUntilSwitch(primaryDevice: CustomerDevice | undefined, waitingDays = 0) {
  if (!primaryDevice) return 0;
  return Math.max(waitingDays - dayjs().diff(primaryDevice.lastBecamePrimary, 'day'), 0);
}
