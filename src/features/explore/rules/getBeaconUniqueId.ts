import type { Beacon } from '@/platform/beacons.types';

/** Returns the id under which the store keeps a beacon's data, such as "uuid:1:2". A number that is zero is left out:
 * "uuid:1:". */
export const getBeaconUniqueId = ({ uuid, major, minor }: Beacon) => `${uuid}:${major || ''}:${minor || ''}`;
