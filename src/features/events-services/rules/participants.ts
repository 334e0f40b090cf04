import type { EventParticipant, Person, SsnValidationResult } from '@/foundation/models/records';
import { getBirthDateFromSwedishId } from '@/foundation/util/birthDates';
import { dayjs } from '@/foundation/util/dayjs';

/** The personal detail that participants of an event must give in addition to their names, or null if there is none. */
export type RequiredDetail = 'ssn' | 'birthDate' | null;
export type PersonalDetails = Pick<Person, 'firstName' | 'lastName' | 'ssn' | 'birthDate'>;
export type DetailName = keyof PersonalDetails;
/** A participant in the booking form. `storedDetails` come from the member's profile or a priority offer, and can't be
 * changed. `enteredDetails` are what the member has typed. */
export type ParticipantEntry = {
  id: number;
  storedDetails: Partial<PersonalDetails>;
  enteredDetails: Partial<PersonalDetails>;
  /** The participant's customer id, if it is known. */
  customer?: number;
  /** Whether the member has selected this person from the priority offers. Without such offers, this is false, and
   * everybody in the form takes part. */
  isSelected: boolean;
};

/** Returns the stored value of a personal detail or, if there is none, the entered value. */
export const getDetail = (
  { storedDetails, enteredDetails }: Pick<ParticipantEntry, 'storedDetails' | 'enteredDetails'>,
  name: DetailName,
) => storedDetails[name] || enteredDetails[name] || '';

const normalizeName = (name?: string) => name?.trim().toLowerCase();

/** Compares first and last names, because relatives may share one of them. Missing names never match. */
export const hasSameName = (
  { firstName, lastName }: Partial<PersonalDetails>,
  otherPerson?: Partial<PersonalDetails>,
) =>
  Boolean(firstName && lastName) &&
  normalizeName(otherPerson?.firstName) === normalizeName(firstName) &&
  normalizeName(otherPerson?.lastName) === normalizeName(lastName);

/** Returns an empty string if the event requires no personal detail, so that the member's stored birth date isn't sent
 * to the server needlessly. */
const getBirthDateIfRequired = (entry: ParticipantEntry, requiredDetail: RequiredDetail) =>
  requiredDetail ? getDetail(entry, 'birthDate') : '';

/** Converts an entry of the booking form to the record that is sent to the server. `ssn` is null unless the event
 * requires it, and `birthDate` is null if the event requires `ssn` instead. */
export const toParticipant = (entry: ParticipantEntry, requiredDetail: RequiredDetail): EventParticipant => ({
  id: entry.id,
  firstName: getDetail(entry, 'firstName'),
  lastName: getDetail(entry, 'lastName'),
  ssn: requiredDetail === 'ssn' ? getDetail(entry, 'ssn') : null,
  birthDate: requiredDetail === 'ssn' ? null : getBirthDateIfRequired(entry, requiredDetail),
  ...(entry.customer && { customer: entry.customer }),
  isSelected: entry.isSelected,
});

/** Returns whether a name or the required detail is missing. Set `areNamesRequired` to false for priority offers: they
 * may lack names, and the form has no fields to add them. */
export const isIncomplete = (participant: EventParticipant, requiredDetail: RequiredDetail, areNamesRequired = true) =>
  (areNamesRequired && !(participant.firstName.trim() && participant.lastName.trim())) ||
  Boolean(requiredDetail && !participant[requiredDetail]);

/** Removes the century and the separator from a personal number, so that a number from the server can be compared with
 * one that the member has typed without the century. */
const getLastTenDigits = (ssn: string) => ssn.replace(/\D/g, '').slice(-10);

export const hasDuplicatePersonalNumbers = (participants: EventParticipant[]) => {
  const numbers = participants.flatMap(({ ssn }) => (ssn ? getLastTenDigits(ssn) : []));
  return new Set(numbers).size < numbers.length;
};

const NUMBER_WITH_CENTURY = /^(\d{4})(\d\d)(\d\d)[-+]?\d{4}$/;

/** Returns the birth date from the server's validation result. If it has none, reads the birth date from the personal
 * number itself, with or without the century. */
export const getBirthDate = (ssn: string, { birthDate }: Partial<SsnValidationResult>) =>
  birthDate ??
  (NUMBER_WITH_CENTURY.test(ssn) ? ssn.replace(NUMBER_WITH_CENTURY, '$1-$2-$3') : getBirthDateFromSwedishId(ssn));

/** Returns whether somebody is below the minimum age today. Returns false if the birth date is missing or invalid. */
export const isTooYoung = (birthDate: string | null | undefined, minimumAge = 0) =>
  Boolean(birthDate) && dayjs().diff(birthDate, 'year') < minimumAge;
