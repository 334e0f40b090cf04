/*
 * Remembers the facility chosen in the shop and the latest recipient details. Both are null until
 * their action is dispatched, and neither action touches the other's field.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';
import {
  type FacilitySelectionInfo,
  personalDetailsForValueCardsAndServices,
  setFacilitySelectionInfo,
} from './actions';

export const valueCardsInitialState = {
  selectedFacilityInfo: null as FacilitySelectionInfo | null,
  personalDetailsForValueCardsAndServices: null as ValueCardRecipientDetails | null,
};

export const valueCardsReducer = createReducer(valueCardsInitialState, (builder) => {
  builder
    .addCase(setFacilitySelectionInfo, (state, { payload }) => {
      // Replaces the whole object, so a payload without webCategoryId also drops the previous
      // category.
      state.selectedFacilityInfo = payload;
    })
    .addCase(personalDetailsForValueCardsAndServices, (state, { payload }) => {
      state.personalDetailsForValueCardsAndServices = payload;
    });
});
