import type { EventParticipant, Person, SsnValidationResult } from '@/foundation/models/records';
import { getBirthDateFromSwedishId } from '@/foundation/util/birthDates';
import { dayjs } from '@/foundation/util/dayjs';

/** What an event asks of its participants beside their names. */
export type AskedDetail = 'ssn' | 'birthDate' | null;
export type PersonalDetails = Pick<Person, 'firstName' | 'lastName' | 'ssn' | 'birthDate'>;
export type DetailName = keyof PersonalDetails;
/** Somebody who is entered: what the club knows of the person, and what the member has typed for the rest. */
export type ParticipantEntry = {
  id: number;
  known: Partial<PersonalDetails>;
  typed: Partial<PersonalDetails>;
  customer?: number;
  isSelected: boolean;
};

export const getDetail = ({ known, typed }: Pick<ParticipantEntry, 'known' | 'typed'>, name: DetailName) =>
  known[name] || typed[name] || '';

const simplify = (name?: string) => name?.trim().toLowerCase();

/** Both names count: relatives share one. */
export const hasNameOf = ({ firstName, lastName }: Partial<PersonalDetails>, typed?: Partial<PersonalDetails>) =>
  Boolean(firstName && lastName) &&
  simplify(typed?.firstName) === simplify(firstName) &&
  simplify(typed?.lastName) === simplify(lastName);

/** Who is entered by name alone may be the member himself, whose birth date is known here. */
const getAskedBirthDate = (entry: ParticipantEntry, asked: AskedDetail) => (asked ? getDetail(entry, 'birthDate') : '');

/** Null tells the club which of the two it did not ask for. */
export const toParticipant = (entry: ParticipantEntry, asked: AskedDetail): EventParticipant => ({
  id: entry.id,
  firstName: getDetail(entry, 'firstName'),
  lastName: getDetail(entry, 'lastName'),
  ssn: asked === 'ssn' ? getDetail(entry, 'ssn') : null,
  birthDate: asked === 'ssn' ? null : getAskedBirthDate(entry, asked),
  ...(entry.customer && { customer: entry.customer }),
  isSelected: entry.isSelected,
});

/** Whom an offer names is asked for no name, though the offer may leave it out. */
export const isIncomplete = (participant: EventParticipant, asked: AskedDetail, areNamesAsked = true) =>
  (areNamesAsked && !(participant.firstName.trim() && participant.lastName.trim())) ||
  Boolean(asked && !participant[asked]);

/** The club knows a member's number with the century, which nobody types. */
const getDigits = (ssn: string) => ssn.replace(/\D/g, '').slice(-10);

export const isAnyoneEnteredTwice = (participants: EventParticipant[]) => {
  const numbers = participants.flatMap(({ ssn }) => (ssn ? getDigits(ssn) : []));
  return new Set(numbers).size < numbers.length;
};

const CENTURY_FORM = /^(\d{4})(\d\d)(\d\d)[-+]?\d{4}$/;

/** The club tells the birth date of some numbers only; the number itself holds it. */
export const getBirthDate = (ssn: string, { birthDate }: Partial<SsnValidationResult>) =>
  birthDate ?? (CENTURY_FORM.test(ssn) ? ssn.replace(CENTURY_FORM, '$1-$2-$3') : getBirthDateFromSwedishId(ssn));

/** A birth date that cannot be read keeps nobody away: the club checks again. */
export const isTooYoung = (birthDate: string | null | undefined, minimumAge = 0) =>
  Boolean(birthDate) && dayjs().diff(birthDate, 'year') < minimumAge;
