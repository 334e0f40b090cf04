import type { Beacon } from '@/platform/beacons.types';

/** Returns the id of a beacon in the store, such as "uuid:1:2". A number that is zero is left out: "uuid:1:". */
export const getBeaconUniqueId = ({ uuid, major, minor }: Beacon) => `${uuid}:${major || ''}:${minor || ''}`;
