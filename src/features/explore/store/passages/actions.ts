import { createAction } from '@reduxjs/toolkit';
import type { Beacon } from '@/platform/beacons.types';
import type { CardReader } from '../../rules/cardReaders';

export const setAvailableBeacons = createAction<Beacon[]>('SET_AVAILABLE_BEACONS');

/** Marks a beacon while its card reader is being requested. All actions about a single beacon contain the id from
 * `getBeaconUniqueId`. */
export const startDataSearchingForBeacon = createAction<string>('START_DATA_SEARCHING_FOR_BEACON');
export const endDataSearchingForBeacon = createAction<string>('END_DATA_SEARCHING_FOR_BEACON');
export const addDataUnavailableBeacon = createAction<string>('ADD_DATA_UNAVAILABLE_BEACON');

export const addCardReader = createAction<CardReader>('ADD_CARD_READER');
