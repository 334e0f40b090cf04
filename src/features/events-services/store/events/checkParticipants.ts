import type { EventParticipant } from '@/foundation/models/records';
import type { AppThunk } from '@/foundation/store/types';
import { type ErrorMessage, ownError } from '@/foundation/util/errors';
import {
  type AskedDetail,
  getBirthDate,
  isAnyoneEnteredTwice,
  isIncomplete,
  isTooYoung,
} from '../../rules/participants';
import { validateSsn } from './operations';

type Wanted = {
  asked: AskedDetail;
  facilityId: number;
  minimumAge?: number;
  areNamesAsked: boolean;
  /** Nobody else could be entered on the page. */
  isAlone: boolean;
};

/** `about` is the personal number that the problem is with. */
type Problem = ErrorMessage & { about?: string };

/** What keeps these people from being entered for an event, if anything. */
export const checkParticipants =
  (
    people: EventParticipant[],
    { asked, areNamesAsked, facilityId, minimumAge, isAlone }: Wanted,
  ): AppThunk<Promise<Problem | null>> =>
  async (dispatch) => {
    if (people.some((person) => isIncomplete(person, asked, areNamesAsked)))
      return ownError(isAlone ? 'CUSTOM_MISSING_PARTICIPANT_DETAILS' : 'CUSTOM_MISSING_PARTICIPANTS_DETAILS');
    let birthDates = people.map(({ birthDate }) => birthDate);
    if (asked === 'ssn') {
      if (isAnyoneEnteredTwice(people)) return ownError('SSN_CANNOT_BE_USED_TWICE');
      const answers = await dispatch(
        validateSsn(
          people.map(({ ssn }) => ssn ?? ''),
          facilityId,
        ),
      );
      if (!Array.isArray(answers))
        return { ...ownError('CUSTOM_INVALID_SSN'), about: answers.validationFailedResults[0] };
      const invalid = answers.find(({ isValid }) => !isValid);
      if (invalid) return { ...ownError('CUSTOM_INVALID_SSN'), about: people[invalid.id]?.ssn ?? '' };
      birthDates = people.map(({ ssn }, index) => getBirthDate(ssn ?? '', answers[index] ?? {}));
    }
    return birthDates.some((birthDate) => isTooYoung(birthDate, minimumAge))
      ? ownError('MINIMUM_AGE_ERROR', { minimumAge: minimumAge ?? 0 })
      : null;
  };
