import { createAction } from '@reduxjs/toolkit';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';

/** What the shop offers depends on both: the web category as its route gave it, and the facility of the purchase. */
export type FacilitySelectionInfo = { webCategoryId?: number; facilityId: number };

export const setFacilitySelectionInfo = createAction<FacilitySelectionInfo>('FACILITY_SELECTION_INFO');
/** Whom the last value card in the cart is for. */
export const personalDetailsForValueCardsAndServices = createAction<ValueCardRecipientDetails>(
  'PERSONAL_DETAILS_VALUE_CARDS_AND_SERVICES',
);
