import type { Named } from '@/foundation/models/records';
import type { Beacon } from '@/platform/beacons.types';
import { getBeaconUniqueId } from './getBeaconUniqueId';

/** The card reader of a door. `beaconId` is the id of the beacon through which the phone found the reader. */
export type CardReader = Named & { beaconId: string };

/** Returns the card readers of these beacons, in the same order. A reader with several beacons is listed once. */
export function getCardReadersInRange(beacons: Beacon[], cardReaderData: Record<string, CardReader>) {
  const readers = beacons.flatMap((beacon) => cardReaderData[getBeaconUniqueId(beacon)] ?? []);
  return [...new Map(readers.map((reader) => [reader.id, reader])).values()];
}

/** Returns the card readers to show next. Those that are still in range keep their order, and new ones come last, so
 * that no door moves just as the member presses it. */
export const updateCardReadersWithoutChangingTheOrder = (readersInRange: CardReader[], shownReaders: CardReader[]) => [
  ...shownReaders.flatMap(({ id }) => readersInRange.find((reader) => reader.id === id) ?? []),
  ...readersInRange.filter(({ id }) => !shownReaders.some((reader) => reader.id === id)),
];
