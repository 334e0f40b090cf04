import { eventsService } from '@/foundation/api/eventsService';
import { ServicesService } from '@/foundation/api/ServicesService';
import type { Period } from '@/foundation/models/records';
import { tellWithinSession } from '@/foundation/store/operation';
import type { AppThunk } from '@/foundation/store/types';
import { EVENT_SSN_VALIDATE, GET_EVENTS, GET_EVENTS_DETAILS, type ParticipantValidation } from './actions';

export const getEvents = (businessUnitId: number, webCategoryId: number, period: Period) =>
  GET_EVENTS.runLatest(
    async () => {
      const [items, products] = await Promise.all([
        eventsService.getEventsList(businessUnitId, webCategoryId, period),
        eventsService.getEventsProductList(businessUnitId, webCategoryId),
      ]);
      return { items, products };
    },
    { businessUnitId, webCategoryId },
  );

export const getEventDetails = (eventIds: number[], businessUnitId: number) =>
  GET_EVENTS_DETAILS.runLatest(() =>
    Promise.all(eventIds.map((eventId) => eventsService.getSpecificEventDetails(businessUnitId, eventId))),
  );

/** The numbers whose request failed; those that the club calls invalid are answers. */
type FailedValidation = { type: 'errors'; validationFailedResults: string[] };

/** Asks for one number after the other, as the club's look-up takes no more at a time. */
export const validateSsn =
  (numbers: string[], businessUnitId: number): AppThunk<Promise<ParticipantValidation[] | FailedValidation>> =>
  async (dispatch, getState) => {
    const tell = tellWithinSession(dispatch, getState);
    const validationSuccessResults: ParticipantValidation[] = [];
    const validationFailedResults: string[] = [];
    dispatch(EVENT_SSN_VALIDATE.started(numbers));
    for (const [id, ssn] of numbers.entries()) {
      try {
        validationSuccessResults.push({ ...(await ServicesService.validateSSN(ssn, businessUnitId)), id });
      } catch {
        // Why does not matter to the member, who has to correct or repeat the number either way.
        validationFailedResults.push(ssn);
      }
    }
    if (validationFailedResults.length > 0) {
      tell(EVENT_SSN_VALIDATE.failed({ validationFailedResults }));
      return { type: 'errors', validationFailedResults };
    }
    tell(EVENT_SSN_VALIDATE.succeeded({ validationSuccessResults }));
    return validationSuccessResults;
  };
