/*
 * Builds complete member records from a compact list of people. The list holds only what is
 * special about a person, and `createMembers` adds the defaults, the values derived from the id or
 * name, and the business unit of the person's facility. Dates are relative to the calendar that is
 * passed in, so the members keep their age in the club when the clock changes.
 */
import type { Named } from '@/foundation/models/records';
import type { Facility, Member } from '../records';
import { countryNames } from '../rules/sellerDetails';
import type { Calendar } from './calendar';

/**
 * Has the same id and name as the first entry of `createCustomerTypes`, and must stay equal to it.
 */
const regular: Named = { id: 1, name: 'Regular' };

/** The personal numbers have a wrong check digit, and the phone numbers are reserved for fiction, so none of them
 * belongs to a real person. `passwordAge` is in days. */
const people = [
  {
    id: 1001,
    firstName: 'Anna',
    lastName: 'Applegate',
    facility: 1,
    ssn: '19900514-2387',
    birthDate: '1990-05-14',
    phone: '0701740605',
    profileImage: { id: 1 },
    consents: [{ id: 2 }, { id: 4 }],
  },
  {
    id: 1002,
    firstName: 'Bo',
    lastName: 'Buttons',
    facility: 1,
    ssn: '19850302-4715',
    birthDate: '1985-03-02',
    sex: 'male' as const,
    phone: '0701740606',
    profileImage: { id: 2 },
  },
  {
    id: 1003,
    firstName: 'Carla',
    lastName: 'Cloverleaf',
    facility: 1,
    ssn: '19920718-3468',
    birthDate: '1992-07-18',
    phone: '0701740607',
    noShows: 3,
  },
  {
    id: 1004,
    firstName: 'Nils',
    lastName: 'Nightingale',
    facility: 6,
    ssn: '07038645132',
    birthDate: '1986-03-07',
    sex: 'male' as const,
  },
  {
    id: 1005,
    firstName: 'Dorte',
    lastName: 'Dandelion',
    facility: 5,
    ssn: '230487-2346',
    birthDate: '1987-04-23',
    phone: '0701740608',
  },
  {
    id: 1006,
    firstName: 'Eva',
    lastName: 'Evergreen',
    facility: 1,
    ssn: '19880909-2648',
    birthDate: '1988-09-09',
    phone: '0701740609',
    passwordAge: 88,
  },
  { id: 1007, firstName: 'Nora', lastName: 'Newleaf', facility: 4, birthDate: '1999-09-09', isNew: true },
];

/**
 * `person` is spread last, so its values replace defaults such as `ssn: null`, `sex: 'female'` or
 * `noShows: 0`. The four destructured fields are inputs only and don't end up in the record. A
 * person whose facility is not in `facilities` gives no member at all. For example, id 1001 gets
 * customer number '50001' and 'Otter Street 1', and a person without a phone gets `mobilePhone:
 * null`.
 */
export const createMembers = ({ today, inDays, timeOnDay, now }: Calendar, facilities: Facility[]): Member[] =>
  people.flatMap(({ facility, phone, passwordAge = 10, isNew = false, ...person }) =>
    facilities
      .filter(({ id }) => id === facility)
      .map(({ id, name, location, region }) => ({
        customerNumber: String(person.id + 49000),
        email: `${person.firstName.toLowerCase()}@otter.test`,
        ssn: null,
        sex: 'female' as const,
        customerType: regular,
        shippingAddress: {
          street: `Otter Street ${person.id - 1000}`,
          postalCode: '10001',
          city: 'Otterby',
          country: { alpha2: location, name: countryNames[location] },
        },
        businessUnit: { id, name, location, region },
        mobilePhone: phone ? { number: phone, countryCode: 46 } : null,
        profileImage: null,
        memberJoinDate: isNew ? today : inDays(-1200),
        lastPasswordChangedTime: isNew ? now : timeOnDay(-passwordAge, '12:00'),
        acceptedRegistrationTerms: isNew ? now : timeOnDay(-1200, '12:00'),
        acceptedBookingTerms: !isNew,
        haveParentalConsent: false,
        consents: [],
        password: 'Sunny-Day-7',
        wrongLogins: 0,
        noShows: 0,
        ...person,
      })),
  );
