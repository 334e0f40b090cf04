import type { Named } from '@/foundation/models/records';
import type { Beacon } from '@/platform/beacons.types';
import { getBeaconUniqueId } from './getBeaconUniqueId';

/** What opens a door, and the beacon by which the phone found it. */
export type CardReader = Named & { beaconId: string };

/** In the order of the beacons; a reader with several beacons counts once. */
export function getCardReadersInRange(beacons: Beacon[], cardReaderData: Record<string, CardReader>) {
  const readers = beacons.flatMap((beacon) => cardReaderData[getBeaconUniqueId(beacon)] ?? []);
  return [...new Map(readers.map((reader) => [reader.id, reader])).values()];
}

/** No door moves under the member's finger: those that stay keep their places, new ones come last. */
export const updateCardReadersWithoutChangingTheOrder = (found: CardReader[], shown: CardReader[]) => [
  ...shown.flatMap(({ id }) => found.find((reader) => reader.id === id) ?? []),
  ...found.filter(({ id }) => !shown.some((reader) => reader.id === id)),
];
