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
  /** Those near the phone, for the entrance page. */
  availableBeacons: [] as Beacon[],
  cardReaderData: {} as Record<string, CardReader>,
  dataUnavailableBeacons: [] as string[],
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
