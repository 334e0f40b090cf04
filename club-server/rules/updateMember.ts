import type { Address, Id, Sex } from '@/foundation/models/records';
import type { Club } from '../core/club';
import { refuseField } from '../core/httpErrors';
import type { Facility, Member } from '../records';
import type { MemberData } from './memberData';
import { countryNames } from './sellerDetails';

const sexes: Sex[] = ['male', 'female', 'other'];
const massSending = { allowMassSendMail: 1, allowMassSendEmail: 2, allowMassSendSms: 3 };

/** The consents after the changes that the app may make; any other stays as it was. */
function consentsAfter({ records }: Club, given: Id[], sent: MemberData): Id[] {
  const maps = Array.isArray(sent.consents) ? sent.consents : [sent.consents];
  const wanted = new Map<number, unknown>([
    ...Object.entries(massSending).map(([field, type]) => [type, Object(sent)[field]] as const),
    ...maps.flatMap((map) => Object.entries(Object(map)).map(([type, answer]) => [Number(type), answer] as const)),
  ]);
  const isGiven = (id: number) => given.some((consent) => consent.id === id);
  return records.consentTypes
    .where(({ id, canBeGivenInAPI, canBeTakenBackInAPI }) => {
      if (wanted.get(id) === true && canBeGivenInAPI) return true;
      return isGiven(id) && !(wanted.get(id) === false && canBeTakenBackInAPI);
    })
    .map(({ id }) => ({ id }));
}

function addressFrom({ country, ...address }: NonNullable<MemberData['shippingAddress']>): Address {
  const names: Record<string, string> = countryNames;
  return { ...address, country: { alpha2: country, name: names[country] ?? country } };
}

const homeOf = ({ id, name, location, region }: Facility) => ({ id, name, location, region });

/** Changes what was sent and leaves the rest. */
export function saveMember(club: Club, member: Member, sent: MemberData): Member {
  const { records, clock } = club;
  const { businessUnit, customerType, birthDate, ssn, sex, shippingAddress, password } = sent;
  if (businessUnit !== undefined) {
    member.businessUnit = homeOf(records.facilities.get(businessUnit));
  }
  if (customerType !== undefined) member.customerType = records.customerTypes.get(customerType);
  if (birthDate !== undefined) member.birthDate = birthDate === '-' || birthDate === '' ? null : birthDate;
  if (ssn !== undefined) member.ssn = ssn || null;
  if (sex !== undefined) member.sex = sexes.find((known) => known === sex) ?? null;
  if (shippingAddress) member.shippingAddress = addressFrom(shippingAddress);
  if (password) Object.assign(member, { password, lastPasswordChangedTime: clock.instant() });
  member.firstName = sent.firstName ?? member.firstName;
  member.lastName = sent.lastName ?? member.lastName;
  member.email = sent.email?.trim() ?? member.email;
  member.mobilePhone = sent.mobilePhone ?? member.mobilePhone;
  member.acceptedRegistrationTerms = sent.acceptedRegistrationTerms ?? member.acceptedRegistrationTerms;
  member.acceptedBookingTerms = sent.acceptedBookingTerms ?? member.acceptedBookingTerms;
  member.haveParentalConsent = sent.haveParentalConsent ?? member.haveParentalConsent;
  member.consents = consentsAfter(club, member.consents, sent);
  return member;
}

export function registerMember(club: Club, sent: MemberData): Member {
  const { records, clock } = club;
  const id = records.members.nextId();
  const facility = records.facilities.get(sent.businessUnit ?? refuseField('businessUnit', 'FIELD_MANDATORY'));
  const newcomer: Member = {
    id,
    customerNumber: String(id + 49000),
    firstName: '',
    lastName: '',
    email: '',
    ssn: null,
    birthDate: null,
    sex: null,
    customerType: records.customerTypes.get(sent.customerType ?? 1),
    shippingAddress: null,
    businessUnit: homeOf(facility),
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
  return records.members.add(saveMember(club, newcomer, sent));
}
