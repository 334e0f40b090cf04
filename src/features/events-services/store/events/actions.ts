import { createAction } from '@reduxjs/toolkit';
import type { ClubEvent, EventProduct, SsnValidationResult } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

export type EventsQuery = { businessUnitId: number; webCategoryId: number };
/** The validation result of one personal number. `id` is the number's index in the validated list. */
export type ParticipantValidation = SsnValidationResult & { id: number };

export const GET_EVENTS = operation<{ items: ClubEvent[]; products: EventProduct[] }, EventsQuery>('GET_EVENTS');
export const GET_EVENTS_DETAILS = operation<ClubEvent[]>('GET_EVENT_DETAILS');

/** Validates the personal numbers of an event's participants. The sign-up uses the same action types to validate a
 * single number, but with other payloads, so reducers must check the payload first. */
export const EVENT_SSN_VALIDATE = {
  started: createAction<string[]>('VALIDATE_SSN'),
  succeeded: createAction<{ validationSuccessResults: ParticipantValidation[] }>('VALIDATE_SSN_SUCCESS'),
  failed: createAction<{ validationFailedResults: string[] }>('VALIDATE_SSN_FAILED'),
};
/** Removes the participants' personal numbers from the store. Despite the name, no errors are stored there. */
export const clearSsnErrors = createAction('CLEAR_SSN_ERRORS');
