import type { Club } from '../core/club';
import type { FieldErrorCode } from '../core/errorCodes';
import { type FieldError, refuseFields } from '../core/httpErrors';
import { anything, flag, number, optional, read, shaped, text } from '../core/parseFields';
import { ageOn, isDay } from '../core/time';
import type { Member } from '../records';
import { wrongPasswordCode } from './passwords';
import { isSameNumber, wrongNumberCode } from './personalNumbers';
import { settingsAt } from './settings';

const fields = {
  customerType: optional(number),
  businessUnit: optional(number),
  firstName: optional(text),
  lastName: optional(text),
  email: optional(text),
  ssn: optional(text),
  birthDate: optional(text),
  sex: optional(text),
  mobilePhone: optional(shaped({ number: text, countryCode: number })),
  shippingAddress: optional(
    shaped({ street: text, careOf: optional(text), postalCode: text, city: text, country: text }),
  ),
  acceptedRegistrationTerms: optional(text),
  acceptedBookingTerms: optional(flag),
  haveParentalConsent: optional(flag),
  password: optional(text),
  oldPassword: optional(text),
  allowMassSendMail: optional(flag),
  allowMassSendEmail: optional(flag),
  allowMassSendSms: optional(flag),
  consents: anything,
};
export type MemberData = ReturnType<typeof readMemberData>;
const readMemberData = (body: unknown) => read(body, fields);

/** Without a member it is a newcomer who sends the data. */
type Sender = { club: Club; member?: Member; facility?: number };
type Check = (sent: MemberData, sender: Sender) => FieldErrorCode | false | undefined;

const isBlank = (value = '') => value.trim() === '';
const isNone = (date?: string) => !date || date === '-';

const isTaken = ({ club, member }: Sender, isSame: (other: Member) => boolean) =>
  club.records.members.all().some((other) => other !== member && isSame(other));

/** What the first failing condition of a field says. */
const checks: { [Field in keyof MemberData]?: Check } = {
  firstName: ({ firstName }, { member }) => isBlank(firstName ?? member?.firstName) && 'FIELD_MANDATORY',
  lastName: ({ lastName }, { member }) => isBlank(lastName ?? member?.lastName) && 'FIELD_MANDATORY',
  email: ({ email }, sender) => {
    const wanted = (email ?? sender.member?.email ?? '').trim().toLowerCase();
    if (!wanted) return 'FIELD_MANDATORY';
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(wanted)) return 'EMAIL_INVALID';
    return isTaken(sender, (other) => other.email.toLowerCase() === wanted) && 'EMAIL_ALREADY_EXISTS';
  },
  ssn: ({ ssn = '' }, sender) =>
    ssn !== '' &&
    (wrongNumberCode(sender.club, ssn, sender.facility) ??
      (isTaken(sender, (other) => isSameNumber(ssn, other.ssn)) && 'SSN_ALREADY_EXISTS')),
  birthDate: ({ birthDate = '' }, { club, facility }) => {
    if (isNone(birthDate)) return false;
    if (!isDay(birthDate)) return 'DATE_INVALID';
    const { registerCustomerMinAge } = settingsAt(club, facility);
    return ageOn(club.clock.today(), birthDate) < registerCustomerMinAge && 'DATE_AGE_TOO_YOUNG';
  },
  mobilePhone: ({ mobilePhone }) => /\D/.test(mobilePhone?.number ?? '') && 'PHONENUMBER_INVALID',
  acceptedRegistrationTerms: ({ acceptedRegistrationTerms }, { member }) =>
    !member && !acceptedRegistrationTerms && 'FIELD_MANDATORY',
  password: ({ password = '', firstName, lastName }, { club, member, facility }) =>
    password !== '' &&
    wrongPasswordCode(password, settingsAt(club, facility), {
      names: [firstName ?? member?.firstName, lastName ?? member?.lastName],
      number: member?.customerNumber,
    }),
  oldPassword: ({ password, oldPassword }, { member }) =>
    Boolean(member && password && oldPassword !== member.password) && 'PASSWORD_INVALID',
};

/** Refuses everything that is wrong at once, so that a form can mark all of it. */
export function checkMemberData(club: Club, body: unknown, member?: Member): MemberData {
  const sent = readMemberData(body);
  const facility = sent.businessUnit ?? member?.businessUnit.id;
  const minAge = settingsAt(club, facility).registerCustomerMinAge;
  const errors = Object.entries(checks).flatMap(([field, check]): FieldError[] => {
    const errorCode = check(sent, { club, member, facility });
    if (!errorCode) return [];
    return [{ field, errorCode, ...(errorCode === 'DATE_AGE_TOO_YOUNG' && { minAge }) }];
  });
  if (errors.length) refuseFields(errors);
  return sent;
}
