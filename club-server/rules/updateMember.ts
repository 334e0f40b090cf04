import type { Address, Id, Sex } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { throwFieldError } from '../core/httpErrors';
import type { Facility, Member } from '../records';
import { isEmptyDate, type MemberData } from './memberData';
import { countryNames } from './sellerDetails';

const sexes: Sex[] = ['male', 'female', 'other'];

/** Returns the consents that the member has given, after the requested changes. A change is ignored if the consent type
 * doesn't allow it in the app. */
function applyConsentChanges({ records }: Club, currentConsents: Id[], data: MemberData): Id[] {
  /** By the id of the consent's type: true to give the consent, and false to take it back. */
  const requestedConsents: Record<string, unknown> = Object.assign(
    { 1: data.allowMassSendMail, 2: data.allowMassSendEmail, 3: data.allowMassSendSms },
    ...[data.consents].flat(), // an object such as `{ "4": true }`, or a list of such objects
  );
  return records.consentTypes
    .where(({ id, canBeGivenInAPI, canBeTakenBackInAPI }) => {
      if (requestedConsents[id] === true && canBeGivenInAPI) return true;
      if (requestedConsents[id] === false && canBeTakenBackInAPI) return false;
      return currentConsents.some((consent) => consent.id === id);
    })
    .map(({ id }) => ({ id }));
}

function createAddress({ country, ...address }: NonNullable<MemberData['shippingAddress']>): Address {
  const names: Record<string, string> = countryNames;
  return { ...address, country: { alpha2: country, name: names[country] ?? country } };
}

const summarizeFacility = ({ id, name, location, region }: Facility) => ({ id, name, location, region });

/** Changes only the fields that `data` contains. */
export function updateMember(club: Club, member: Member, data: MemberData): Member {
  const { records, clock } = club;
  const { businessUnit, customerType, birthDate, ssn, sex, shippingAddress, password } = data;
  if (businessUnit !== undefined) {
    member.businessUnit = summarizeFacility(records.facilities.get(businessUnit));
  }
  if (customerType !== undefined) member.customerType = records.customerTypes.get(customerType);
  if (birthDate !== undefined) member.birthDate = isEmptyDate(birthDate) ? null : birthDate;
  if (ssn !== undefined) member.ssn = ssn || null;
  if (sex !== undefined) member.sex = sexes.find((allowedSex) => allowedSex === sex) ?? null;
  if (shippingAddress) member.shippingAddress = createAddress(shippingAddress);
  if (password) Object.assign(member, { password, lastPasswordChangedTime: clock.instant() });
  member.firstName = data.firstName ?? member.firstName;
  member.lastName = data.lastName ?? member.lastName;
  member.email = data.email?.trim() ?? member.email;
  member.mobilePhone = data.mobilePhone ?? member.mobilePhone;
  member.acceptedRegistrationTerms = data.acceptedRegistrationTerms ?? member.acceptedRegistrationTerms;
  member.acceptedBookingTerms = data.acceptedBookingTerms ?? member.acceptedBookingTerms;
  member.haveParentalConsent = data.haveParentalConsent ?? member.haveParentalConsent;
  member.consents = applyConsentChanges(club, member.consents, data);
  return member;
}

/** Registers a new member with validated data. Throws if the facility is missing. */
export function registerMember(club: Club, data: MemberData): Member {
  const { records, clock } = club;
  const id = records.members.nextId();
  const facility = records.facilities.get(data.businessUnit ?? throwFieldError('businessUnit', 'FIELD_MANDATORY'));
  const newcomer: Member = {
    id,
    customerNumber: String(id + 49000),
    firstName: '',
    lastName: '',
    email: '',
    ssn: null,
    birthDate: null,
    sex: null,
    customerType: records.customerTypes.get(data.customerType ?? 1), // 1 is a regular member
    shippingAddress: null,
    businessUnit: summarizeFacility(facility),
    mobilePhone: null,
    profileImage: null,
    memberJoinDate: clock.today(),
    lastPasswordChangedTime: clock.instant(),
    acceptedRegistrationTerms: null,
    acceptedBookingTerms: false,
    haveParentalConsent: false,
    consents: [],
    password: '',
    wrongLogins: 0,
    noShows: 0,
  };
  return records.members.add(updateMember(club, newcomer, data));
}
