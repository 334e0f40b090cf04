import { createAction } from '@reduxjs/toolkit';
import type { ValueCardRecipientDetails } from '@/ui-kit/dialogs/MPersonalDataInput/MPersonalDataInput';

/** The web category and the facility whose value cards the shop offers. */
export type FacilitySelectionInfo = { webCategoryId?: number; facilityId: number };

export const setFacilitySelectionInfo = createAction<FacilitySelectionInfo>('FACILITY_SELECTION_INFO');
/** Stores the recipient of the value card that was added to the cart most recently. If a guest checks out, the payment
 * page also uses these details as the guest's own. */
export const personalDetailsForValueCardsAndServices = createAction<ValueCardRecipientDetails>(
  'PERSONAL_DETAILS_VALUE_CARDS_AND_SERVICES',
);
