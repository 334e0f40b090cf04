import type { Beacon } from '@/platform/beacons.types';
import { getBeaconUniqueId } from './getBeaconUniqueId';

/** `lostTime` is when the beacon first went missing. */
export type NearBeacon = { beacon: Beacon; lostTime?: number };

/** Radio is fickle: a door does not vanish because a phone has missed it for a moment. */
const GRACE_MS = 20_000;

/** The beacons that still count as near after a ranging cycle: first those it missed, then those it heard. */
export function updateNearBeacons(near: NearBeacon[], heard: Beacon[], now: number): NearBeacon[] {
  const heardById = new Map(heard.map((beacon) => [getBeaconUniqueId(beacon), beacon]));
  const missed = near
    .filter(({ beacon }) => !heardById.has(getBeaconUniqueId(beacon)))
    .map(({ beacon, lostTime = now }) => ({ beacon, lostTime }))
    .filter(({ lostTime }) => now - lostTime <= GRACE_MS);
  return [...missed, ...Array.from(heardById.values(), (beacon) => ({ beacon }))];
}
