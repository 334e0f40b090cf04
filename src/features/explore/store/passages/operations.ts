import { PassageService } from '@/foundation/api/PassageService';
import { tellWithinSession } from '@/foundation/store/operation';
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

/** Beacons are heard every second: a club that is out of reach must not be asked as often. */
const PAUSE_AFTER_FAILURE_MS = 5000;

const fetchCardReader =
  (beacon: Beacon): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const beaconId = getBeaconUniqueId(beacon);
    tell(startDataSearchingForBeacon(beaconId));
    try {
      const { id, name, ...reader } = (await PassageService.getPassageReaders(beacon.major, beacon.minor)) ?? {};
      tell(id && name ? addCardReader({ ...reader, id, name, beaconId }) : addDataUnavailableBeacon(beaconId));
    } catch {
      // The member waits at a door and can do nothing about it; the beacon is looked up again when it is heard next.
      await waitForMS(PAUSE_AFTER_FAILURE_MS);
    }
    tell(endDataSearchingForBeacon(beaconId));
  };

/** Asks which doors these beacons stand for, each one once. */
export const fetchCardReaderDataForBeacons =
  (beacons: Beacon[]): AppThunk =>
  (dispatch, getState) => {
    const { cardReaderData, dataUnavailableBeacons, dataSearchingBeacons } = getState().passages;
    const known = new Set([...Object.keys(cardReaderData), ...dataUnavailableBeacons, ...dataSearchingBeacons]);
    for (const beacon of beacons) if (!known.has(getBeaconUniqueId(beacon))) void dispatch(fetchCardReader(beacon));
  };

/** Fails when the door stays shut. The club may have given it another reader since its beacon was first heard: the next
 * try goes to that one. */
export const openDoor =
  (customerId: number, cardReader: CardReader): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { availableBeacons } = getState().passages;
    return PassageService.unlockPassageEntry(customerId, cardReader.id).catch((error: unknown) => {
      // Whoever has logged out knows no readers any more.
      const { cardReaderData } = getState().passages;
      const isOfDoor = (beacon: Beacon) => cardReaderData[getBeaconUniqueId(beacon)]?.id === cardReader.id;
      for (const beacon of availableBeacons.filter(isOfDoor)) void dispatch(fetchCardReader(beacon));
      throw error;
    });
  };
