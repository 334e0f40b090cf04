/*
 * Creates the facilities and tells which of them sell a product. Other seed files rely on the ids
 * and countries given here: ids 1 to 4 are the Swedish ones, and the location decides which
 * classes a facility has and in what currency. In getSellers an empty `soldAt` differs from a
 * missing one: it gives no facility at all.
 */
import type { CountryCode, Named } from '@/foundation/models/records';
import type { Facility } from '../records';

const north = { id: 1, name: 'North' };
const south = { id: 2, name: 'South' };
const islands = { id: 3, name: 'Islands' };
const fjords = { id: 4, name: 'Fjords' };

const sweden = { id: 1, name: 'Merry Otter Sweden' };

/**
 * Address parts are made from name and id, so facility 1 gets the street Apple Yard 1 and the
 * postal code 10001. Settings that are not passed stay absent rather than false.
 */
const facility = (
  id: number,
  name: string,
  location: CountryCode,
  region: Named | undefined,
  company: Named,
  settings: Facility['settings'] = {},
): Facility => ({
  id,
  name,
  region,
  address: { street: `${name} ${id}`, postalCode: `1000${id}`, city: 'Otterby' },
  location,
  company,
  settings,
  releaseSuspensionProduct: { id: 791 },
});

/**
 * Facilities 2 to 4 carry the settings that differ, while 1 and 5 to 8 have none. Facilities 4, 7
 * and 8 have no region.
 */
export const createFacilities = (): Facility[] => [
  facility(1, 'Apple Yard', 'SE', north, sweden),
  facility(2, 'Button Mill', 'SE', north, sweden, {
    showAvailableSlots: false,
    allowReleaseSuspension: false,
    paymentAlternativeService: 'CONFIRM',
  }),
  facility(3, 'Clover Hill', 'SE', south, sweden, {
    underskriftBeforePurchase: true,
    couponsEnabled: false,
    payWithValueCardEnabled: false,
  }),
  facility(
    4,
    'Daisy Lane',
    'SE',
    undefined,
    { id: 2, name: 'Daisy Lane Friends' },
    {
      allowSetParticipantsForEvent: false,
      allowCancelDebitedServiceBooking: false,
      allowRegistrationWithoutSsnOrBirthDate: true,
      allowRegistrationWithoutSex: true,
      allowRegistrationWithoutAddress: true,
      allowRegistrationWithoutMobile: true,
    },
  ),
  facility(5, 'Elder Quay', 'DK', islands, { id: 3, name: 'Merry Otter Denmark' }),
  facility(6, 'Fern Fjord', 'NO', fjords, { id: 4, name: 'Merry Otter Norway' }),
  facility(7, 'Ginger Inlet', 'NO', undefined, { id: 5, name: 'Ginger Inlet Friends' }),
  facility(8, 'Honey Cove', 'HR', undefined, { id: 6, name: 'Merry Otter Croatia' }),
];

/** Returns the facilities that sell a product. Without `soldAt`, every facility does. */
export const getSellers = (facilities: Facility[], soldAt?: number[]): Named[] =>
  facilities.filter(({ id }) => soldAt?.includes(id) ?? true).map(({ id, name }) => ({ id, name }));
