import type { Named } from '@/foundation/models/records';
import type { Beacon } from '@/platform/beacons.types';
import { getBeaconUniqueId } from './getBeaconUniqueId';

/** What opens a door, and the beacon by which the phone found it. */
export type CardReader = Named & { beaconId: string };

const has = (readers: CardReader[], { id }: CardReader) => readers.some((reader) => reader.id === id);

/** In the order of the beacons; a reader with several beacons counts once. */
export const getCardReadersInRange = (beacons: Beacon[], cardReaderData: Record<string, CardReader>) =>
  beacons.reduce<CardReader[]>((readers, beacon) => {
    const reader = cardReaderData[getBeaconUniqueId(beacon)];
    return reader && !has(readers, reader) ? [...readers, reader] : readers;
  }, []);

/** No door moves under the member's finger: those that stay keep their places, new ones come last. */
export const updateCardReadersWithoutChangingTheOrder = (found: CardReader[], shown: CardReader[]) => [
  ...shown.flatMap(({ id }) => found.find((reader) => reader.id === id) ?? []),
  ...found.filter((reader) => !has(shown, reader)),
];
