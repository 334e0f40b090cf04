import type { EventParticipant } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import { createErrorMessage, type ErrorMessage } from '@/foundation/util/errors';
import {
  getBirthDate,
  hasDuplicatePersonalNumbers,
  isIncomplete,
  isTooYoung,
  type RequiredDetail,
} from '../../rules/participants';
import { validateSsn } from './operations';

type Requirements = {
  requiredDetail: RequiredDetail;
  facilityId: number;
  minimumAge?: number;
  /** False for priority offers, which may lack names. */
  areNamesRequired: boolean;
  /** Whether the booking form is for a single participant, which changes the wording of the error. */
  hasSingleEntry: boolean;
};

/** `affectedSsn` is the personal number that is invalid or couldn't be validated. It is shown after the error text. */
type ParticipantError = ErrorMessage & { affectedSsn?: string };

const createSsnError = (affectedSsn?: string): ParticipantError => ({
  ...createErrorMessage('CUSTOM_INVALID_SSN'),
  affectedSsn,
});
const getAgeError = (birthDates: (string | null | undefined)[], minimumAge?: number) =>
  birthDates.some((birthDate) => isTooYoung(birthDate, minimumAge))
    ? createErrorMessage('MINIMUM_AGE_ERROR', { minimumAge: minimumAge ?? 0 })
    : null;

/** Checks whether the participants can be booked for an event: details, duplicates, personal numbers and age. Returns
 * the first error, or null if everything is fine. */
export const checkParticipants =
  (
    participants: EventParticipant[],
    { requiredDetail, areNamesRequired, facilityId, minimumAge, hasSingleEntry }: Requirements,
  ): AppThunk<Promise<ParticipantError | null>> =>
  async (dispatch) => {
    if (participants.some((participant) => isIncomplete(participant, requiredDetail, areNamesRequired)))
      return createErrorMessage(
        hasSingleEntry ? 'CUSTOM_MISSING_PARTICIPANT_DETAILS' : 'CUSTOM_MISSING_PARTICIPANTS_DETAILS',
      );
    if (requiredDetail !== 'ssn') {
      const birthDates = participants.map(({ birthDate }) => birthDate);
      return getAgeError(birthDates, minimumAge);
    }

    if (hasDuplicatePersonalNumbers(participants)) return createErrorMessage('SSN_CANNOT_BE_USED_TWICE');
    const numbers = participants.map(({ ssn }) => ssn ?? '');
    const validations = await dispatch(validateSsn(numbers, facilityId));
    // `validateSsn` returns an object instead of an array if a request has failed.
    if (!Array.isArray(validations)) return createSsnError(validations.validationFailedResults[0]);
    const invalidResult = validations.find(({ isValid }) => !isValid);
    if (invalidResult) return createSsnError(numbers[invalidResult.id]); // `id` is the number's index
    const birthDates = numbers.map((ssn, index) => getBirthDate(ssn, validations[index] ?? {}));
    return getAgeError(birthDates, minimumAge);
  };
