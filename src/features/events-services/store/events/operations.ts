import { eventsService } from '@/foundation/api/eventsService';
import { ServicesService } from '@/foundation/api/ServicesService';
import type { Period } from '@/foundation/models/records';
import { createSessionDispatch } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { EVENT_SSN_VALIDATE, GET_EVENTS, GET_EVENTS_DETAILS, type ParticipantValidation } from './actions';

/** Loads a facility's events of one web category, and their products, which contain images and required consents. */
export const getEvents = (businessUnitId: number, webCategoryId: number, period: Period) =>
  GET_EVENTS.runLatest(
    async () => {
      const [items, products] = await Promise.all([
        eventsService.getEventsList(businessUnitId, webCategoryId, period),
        eventsService.getEventsProductList(businessUnitId, webCategoryId),
      ]);
      return { items, products };
    },
    // For the reducer: it clears the old events if one of these has changed, but not if only the period has.
    { businessUnitId, webCategoryId },
  );

export const getEventDetails = (eventIds: number[], businessUnitId: number) =>
  GET_EVENTS_DETAILS.runLatest(() =>
    Promise.all(eventIds.map((eventId) => eventsService.getSpecificEventDetails(businessUnitId, eventId))),
  );

/** The personal numbers whose validation request failed. Doesn't include numbers that the server found invalid. */
type FailedValidation = { type: 'errors'; validationFailedResults: string[] };

/** Validates personal numbers on the server, one request after another. Returns the results of all numbers. If any
 * request fails, returns only the numbers whose requests failed. */
export const validateSsn =
  (numbers: string[], businessUnitId: number): AppThunk<Promise<ParticipantValidation[] | FailedValidation>> =>
  async (dispatch, getState) => {
    const dispatchIfSameSession = createSessionDispatch(dispatch, getState);
    const validationSuccessResults: ParticipantValidation[] = [];
    const validationFailedResults: string[] = [];
    dispatch(EVENT_SSN_VALIDATE.started(numbers));
    for (const [id, ssn] of numbers.entries()) {
      try {
        validationSuccessResults.push({ ...(await ServicesService.validateSSN(ssn, businessUnitId)), id });
      } catch {
        // The reason doesn't matter: the member has to correct the number or try again in any case.
        validationFailedResults.push(ssn);
      }
    }
    if (validationFailedResults.length > 0) {
      dispatchIfSameSession(EVENT_SSN_VALIDATE.failed({ validationFailedResults }));
      return { type: 'errors', validationFailedResults };
    }
    dispatchIfSameSession(EVENT_SSN_VALIDATE.succeeded({ validationSuccessResults }));
    return validationSuccessResults;
  };
