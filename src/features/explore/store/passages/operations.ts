import { PassageService } from '@/foundation/api/PassageService';
import type { AppThunk } from '@/foundation/store/types';
import type { Beacon } from '@/platform/beacons.types';
import { waitForMS } from '../../entrance/waitForMS';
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
  async (dispatch) => {
    const beaconId = getBeaconUniqueId(beacon);
    dispatch(startDataSearchingForBeacon(beaconId));
    try {
      const { id, name, ...reader } = await PassageService.getPassageReaders(beacon.major, beacon.minor);
      dispatch(id && name ? addCardReader({ ...reader, id, name, beaconId }) : addDataUnavailableBeacon(beaconId));
    } catch {
      // The member waits at a door and can do nothing about it; the beacon is looked up again when it is heard next.
      await waitForMS(PAUSE_AFTER_FAILURE_MS);
    }
    dispatch(endDataSearchingForBeacon(beaconId));
  };

/** Asks which doors these beacons stand for, each one once. */
export const fetchCardReaderDataForBeacons =
  (beacons: Beacon[]): AppThunk =>
  (dispatch, getState) => {
    const { cardReaderData, dataUnavailableBeacons, dataSearchingBeacons } = getState().passages;
    const known = new Set([...Object.keys(cardReaderData), ...dataUnavailableBeacons, ...dataSearchingBeacons]);
    for (const beacon of beacons) if (!known.has(getBeaconUniqueId(beacon))) void dispatch(fetchCardReader(beacon));
  };

/** Fails when the door stays shut. */
export const openDoor =
  (cardReaderId: number): AppThunk<Promise<unknown>> =>
  async (_dispatch, getState) => {
    const { customerId } = getState().auth;
    if (customerId) await PassageService.unlockPassageEntry(customerId, cardReaderId);
  };
