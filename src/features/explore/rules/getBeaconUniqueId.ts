import type { Beacon } from '@/platform/beacons.types';

/** How the club's readers and this phone's pages know a beacon. A number that is zero leaves its place empty. */
export const getBeaconUniqueId = ({ uuid, major, minor }: Beacon) => `${uuid}:${major || ''}:${minor || ''}`;
