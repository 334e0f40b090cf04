import { createAction } from '@reduxjs/toolkit';
import type { ClubEvent, EventProduct, SsnValidationResult } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** A list belongs to the facility and the category that it was asked for. */
export type EventsQuestion = { businessUnitId: number; webCategoryId: number };
/** `id` is the place of the personal number in the list that was validated, from 0. */
export type ParticipantValidation = SsnValidationResult & { id: number };

export const GET_EVENTS = operation<{ items: ClubEvent[]; products: EventProduct[] }, EventsQuestion>('GET_EVENTS');
export const GET_EVENTS_DETAILS = operation<ClubEvent[]>('GET_EVENT_DETAILS');

/** The sign-up validates its one number under the same types, with a text in place of the list. */
export const EVENT_SSN_VALIDATE = {
  started: createAction<string[]>('VALIDATE_SSN'),
  succeeded: createAction<{ validationSuccessResults: ParticipantValidation[] }>('VALIDATE_SSN_SUCCESS'),
  failed: createAction<{ validationFailedResults: string[] }>('VALIDATE_SSN_FAILED'),
};
export const clearSsnErrors = createAction('CLEAR_SSN_ERRORS');
