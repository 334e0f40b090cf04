/*
 * Keeps the state of the events list, the event details and the validation of participants'
 * personal numbers. The cases handle what is special to an operation, such as clearing old events
 * or splitting a payload into two fields. `addOperation` connects the two loading operations to
 * their loading and error fields, and for the details also to the result field.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { ClubEvent, EventProduct } from '@/foundation/models/records';
import { addOperation } from '@/foundation/store/operation';
import type { ErrorOptions } from '@/foundation/util/errors';
import {
  clearSsnErrors,
  EVENT_SSN_VALIDATE,
  type EventsQuery,
  GET_EVENTS,
  GET_EVENTS_DETAILS,
  type ParticipantValidation,
} from './actions';

export const eventsInitialState = {
  eventsQuery: null as EventsQuery | null,
  eventsList: [] as ClubEvent[],
  eventProducts: [] as EventProduct[],
  isEventsLoading: false,
  eventsError: null as string | null,

  isValidatingSSN: false,
  validatingSsn: null as string[] | null,
  ssnValidationResults: null as ParticipantValidation[] | null,

  eventsDetails: [] as ClubEvent[],
  isEventsDetailsLoading: false,
  eventsDetailsError: null as string | null,
  eventsDetailsErrorOptions: {} as ErrorOptions,
};

/**
 * Before the first load the current query is null, so the first comparison is already false and
 * the second one never reads from null. Facility 1 with category 7 differs from facility 2 with
 * category 7.
 */
const isSameQuery = (currentQuery: EventsQuery | null, newQuery: EventsQuery) =>
  currentQuery?.businessUnitId === newQuery.businessUnitId && currentQuery.webCategoryId === newQuery.webCategoryId;

export const eventsReducer = createReducer(eventsInitialState, (builder) => {
  builder
    .addCase(GET_EVENTS.started, (state, { payload: query }) => {
      if (isSameQuery(state.eventsQuery, query)) return; // a reload keeps the events until the new ones arrive
      // Stored at the start rather than on success, so a retry after a failed load counts as the
      // same query.
      state.eventsQuery = query;
      state.eventsList = [];
      state.eventProducts = [];
    })
    .addCase(GET_EVENTS.succeeded, (state, { payload: { items, products } }) => {
      state.eventsList = items;
      state.eventProducts = products;
    })
    // The sign-up dispatches the `EVENT_SSN_VALIDATE` actions, too, but with other payloads, which are ignored here.
    .addCase(EVENT_SSN_VALIDATE.started, (state, { payload: numbers }) => {
      // Participants' numbers come as an array, and this is what tells them from the sign-up's
      // payload.
      if (!Array.isArray(numbers)) return;
      state.isValidatingSSN = true;
      state.validatingSsn = numbers;
      // Results of an earlier run must not be taken for results of the new numbers.
      state.ssnValidationResults = null;
    })
    .addCase(EVENT_SSN_VALIDATE.succeeded, (state, { payload: { validationSuccessResults } }) => {
      if (!validationSuccessResults) return;
      state.isValidatingSSN = false;
      // `validatingSsn` keeps the numbers after a success. Only a failure or `clearSsnErrors`
      // resets it to null.
      state.ssnValidationResults = validationSuccessResults;
    })
    .addCase(EVENT_SSN_VALIDATE.failed, (state, { payload: { validationFailedResults } }) => {
      if (!validationFailedResults) return;
      state.isValidatingSSN = false;
      state.validatingSsn = null;
    })
    .addCase(clearSsnErrors, (state) => {
      state.isValidatingSSN = false;
      state.validatingSsn = null;
    });
  // Names no `result` field, because the payload holds both items and products, which the case
  // above stores separately.
  addOperation(builder, GET_EVENTS, { loading: 'isEventsLoading', error: 'eventsError' });
  addOperation(builder, GET_EVENTS_DETAILS, {
    loading: 'isEventsDetailsLoading',
    result: 'eventsDetails',
    error: 'eventsDetailsError',
    errorOptions: 'eventsDetailsErrorOptions',
  });
});
