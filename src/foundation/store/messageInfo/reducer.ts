/*
 * Keeps the texts that facilities show, as lists of entries with a fixed title, endpoint and icon
 * and a loaded `data`. A load for a page fills `infoTypes` or `bookingInfoTypes`; a temporary load
 * of either kind fills `tempInfoTypes` instead and has its own loading flag. Custom messages and
 * single messages are stored as the server sent them.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { NameIn } from '@/translations/tables';
import { BOOKING_INFO_ENDPOINTS, INFO_ENDPOINTS } from '../../config/constants';
import type { InstallationMessage } from '../../models/records';
import { addOperation } from '../operation';
import {
  clearTempMessageInfo,
  GET_BOOKING_MESSAGES_INFO,
  GET_CUSTOM_MESSAGES,
  GET_MESSAGE,
  GET_MESSAGES_INFO,
} from './actions';

/** `title` is a key of the "infoPage" texts; `data` is HTML. */
export type InfoType = { title: NameIn<'infoPage'>; endPoint: string; iconName: string; data: string };

const createInfoType = (endPoint: string, title: InfoType['title'], iconName: string): InfoType => ({
  title,
  endPoint,
  iconName,
  data: '',
});

/**
 * `withTexts` pairs texts with entries by position, so the entries must stay in the order of the
 * endpoints, here and in `bookingInfoTypes`.
 */
const infoTypes = [
  createInfoType(INFO_ENDPOINTS[0], 'openingHours', 'clock'),
  createInfoType(INFO_ENDPOINTS[1], 'information', 'info'),
];
const bookingInfoTypes = [
  createInfoType(BOOKING_INFO_ENDPOINTS[0], 'bookingTerms', 'calendar'),
  createInfoType(BOOKING_INFO_ENDPOINTS[1], 'bookingCancellation', 'no-booking'),
  createInfoType(BOOKING_INFO_ENDPOINTS[2], 'waitingList', 'sand-glass'),
  createInfoType(BOOKING_INFO_ENDPOINTS[3], 'noShow', 'x-circle'),
];

/**
 * A loading flag is null before the first load, true during one and false after it.
 */
export const messageInfoInitialState = {
  isLoading: null as boolean | null,
  isTempLoading: null as boolean | null,
  infoTypes,
  bookingInfoTypes,
  tempInfoTypes: infoTypes,
  customMessage: null as InstallationMessage[] | null,
  message: null as InstallationMessage[] | null,
};

/**
 * Copies the entries, so the initial lists stay unchanged. With two entries and the texts
 * ['6-22'], the second entry gets '' and not its earlier text.
 */
const withTexts = (types: InfoType[], texts: string[]) =>
  types.map((info, index) => ({ ...info, data: texts[index] ?? '' }));

export const messageInfoReducer = createReducer(messageInfoInitialState, (builder) => {
  // Handles the `temporary` operations, too, because their actions have the same types.
  for (const [{ started, succeeded, failed }, pageField] of [
    [GET_MESSAGES_INFO.page, 'infoTypes'],
    [GET_BOOKING_MESSAGES_INFO.page, 'bookingInfoTypes'],
  ] as const) {
    builder
      .addCase(started, (state, { payload: isTemporary }) => {
        state[isTemporary ? 'isTempLoading' : 'isLoading'] = true;
      })
      .addCase(succeeded, (state, { payload, meta: isTemporary }) => {
        state[isTemporary ? 'isTempLoading' : 'isLoading'] = false;
        // The entries come from `pageField` even for a temporary load. Booking texts in
        // `tempInfoTypes` therefore get booking titles and icons, although that field starts with
        // the Info tab's entries.
        state[isTemporary ? 'tempInfoTypes' : pageField] = withTexts(state[pageField], payload);
      })
      .addCase(failed, (state, { meta: isTemporary }) => {
        // Only the flag changes, so the texts of the last successful load stay visible.
        state[isTemporary ? 'isTempLoading' : 'isLoading'] = false;
      });
  }
  builder.addCase(clearTempMessageInfo, (state) => {
    state.isTempLoading = null;
    state.tempInfoTypes = infoTypes;
  });
  // Must come after each `addCase`, because `addOperation` adds matchers and Redux Toolkit accepts
  // no case after a matcher. Unlike the texts above, these results are reset to null when a load
  // starts or fails.
  addOperation(builder, GET_CUSTOM_MESSAGES, { resetTo: { customMessage: null }, result: 'customMessage' });
  addOperation(builder, GET_MESSAGE, { resetTo: { message: null }, result: 'message' });
});
