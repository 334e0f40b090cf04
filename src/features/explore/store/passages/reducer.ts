import { createReducer } from '@reduxjs/toolkit';
import { LOGOUT_SUCCESS } from '@/foundation/store/auth/actions';
import type { Beacon } from '@/platform/beacons.types';
import type { CardReader } from '../../rules/cardReaders';
import {
  addCardReader,
  addDataUnavailableBeacon,
  endDataSearchingForBeacon,
  setAvailableBeacons,
  startDataSearchingForBeacon,
} from './actions';

export const passageInitialState = {
  /** The beacons near the phone while the page that unlocks doors is open. Explore has its own list. */
  availableBeacons: [] as Beacon[],
  /** The card readers found so far, by the id of their beacon. */
  cardReaderData: {} as Record<string, CardReader>,
  /** The ids of beacons without a card reader. */
  dataUnavailableBeacons: [] as string[],
  /** The ids of beacons whose card reader is being fetched. */
  dataSearchingBeacons: [] as string[],
};

export const passagesReducer = createReducer(passageInitialState, (builder) => {
  builder
    .addCase(setAvailableBeacons, (state, { payload }) => {
      state.availableBeacons = payload;
    })
    .addCase(startDataSearchingForBeacon, (state, { payload }) => {
      state.dataSearchingBeacons.push(payload);
    })
    .addCase(endDataSearchingForBeacon, (state, { payload }) => {
      state.dataSearchingBeacons = state.dataSearchingBeacons.filter((beaconId) => beaconId !== payload);
    })
    .addCase(addDataUnavailableBeacon, (state, { payload }) => {
      state.dataUnavailableBeacons.push(payload);
    })
    .addCase(addCardReader, (state, { payload }) => {
      state.cardReaderData[payload.beaconId] = payload;
    })
    .addCase(LOGOUT_SUCCESS, () => passageInitialState);
});
