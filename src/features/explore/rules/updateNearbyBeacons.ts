import type { Beacon } from '@/platform/beacons.types';
import { getBeaconUniqueId } from './getBeaconUniqueId';

/** `lostTime` is when the beacon went missing, or undefined if the phone still finds it. */
export type NearbyBeacon = { beacon: Beacon; lostTime?: number };

/** How long a missing beacon still counts as nearby. Its signal is unreliable, and a door must not disappear from the
 * screen whenever the phone misses the beacon for a moment. */
const GRACE_PERIOD_MS = 20_000;

/** Returns the beacons that count as nearby: first those that went missing only recently, then those that the phone has
 * just found (`foundBeacons`). */
export function updateNearbyBeacons(
  previousBeacons: NearbyBeacon[],
  foundBeacons: Beacon[],
  now: number,
): NearbyBeacon[] {
  const foundById = new Map(foundBeacons.map((beacon) => [getBeaconUniqueId(beacon), beacon]));
  const missingBeacons = previousBeacons
    .filter(({ beacon }) => !foundById.has(getBeaconUniqueId(beacon)))
    .map(({ beacon, lostTime = now }) => ({ beacon, lostTime })) // without a `lostTime`, it has only just gone missing
    .filter(({ lostTime }) => now - lostTime <= GRACE_PERIOD_MS);
  return [...missingBeacons, ...Array.from(foundById.values(), (beacon) => ({ beacon }))];
}
