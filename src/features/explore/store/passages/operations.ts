import { PassageService } from '@/foundation/api/PassageService';
import { createSessionDispatch } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { waitForMS } from '@/foundation/util/waitForMS';
import type { Beacon } from '@/platform/beacons.types';
import type { CardReader } from '../../rules/cardReaders';
import { getBeaconUniqueId } from '../../rules/getBeaconUniqueId';
import {
  addCardReader,
  addDataUnavailableBeacon,
  endDataSearchingForBeacon,
  startDataSearchingForBeacon,
} from './actions';

/** The pause between a failed request and the next one for the same beacon. Beacons are found again every second, and a
 * server in trouble must not get requests that often. */
const RETRY_DELAY_MS = 5000;

/** Fetches the card reader at a beacon. Meanwhile the beacon is marked in the store, so that its card reader isn't
 * requested twice. */
const fetchCardReader =
  (beacon: Beacon): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const beaconId = getBeaconUniqueId(beacon);
    dispatchIfSameSession(startDataSearchingForBeacon(beaconId));
    try {
      const { id, name, ...otherFields } = (await PassageService.getPassageReaders(beacon.major, beacon.minor)) ?? {};
      dispatchIfSameSession(
        id && name ? addCardReader({ ...otherFields, id, name, beaconId }) : addDataUnavailableBeacon(beaconId),
      );
    } catch {
      // Keeps the beacon marked for a while, so that the request isn't repeated at once. Shows no error, because the
      // request is repeated later, when the phone finds the beacon again.
      await waitForMS(RETRY_DELAY_MS);
    }
    dispatchIfSameSession(endDataSearchingForBeacon(beaconId));
  };

/** Fetches the card readers at these beacons, except for beacons that have already been looked up. */
export const fetchCardReaderDataForBeacons =
  (beacons: Beacon[]): AppThunk =>
  (dispatch, getState) => {
    const { cardReaderData, dataUnavailableBeacons, dataSearchingBeacons } = getState().passages;
    const requestedBeaconIds = new Set([
      ...Object.keys(cardReaderData),
      ...dataUnavailableBeacons,
      ...dataSearchingBeacons,
    ]);
    for (const beacon of beacons)
      if (!requestedBeaconIds.has(getBeaconUniqueId(beacon))) void dispatch(fetchCardReader(beacon));
  };

/** Unlocks a door. If that fails, rejects and fetches the door's card reader again for the next attempt, because the
 * reader may have been replaced. */
export const openDoor =
  (customerId: number, cardReader: CardReader): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { availableBeacons } = getState().passages; // read now, because the list is emptied when the page closes
    return PassageService.unlockPassageEntry(customerId, cardReader.id).catch((error: unknown) => {
      // Read only now: after a logout it is empty, so that nothing is fetched.
      const { cardReaderData } = getState().passages;
      const isAtReader = (beacon: Beacon) => cardReaderData[getBeaconUniqueId(beacon)]?.id === cardReader.id;
      for (const beacon of availableBeacons.filter(isAtReader)) void dispatch(fetchCardReader(beacon));
      throw error;
    });
  };
