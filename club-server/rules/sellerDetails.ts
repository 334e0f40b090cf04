import type { CountryCode, ReceiptData } from '@/foundation/models/records';
import type { Facility } from '../records';

export const countryNames: Record<CountryCode, string> = {
  SE: 'Sweden',
  DK: 'Denmark',
  NO: 'Norway',
  HR: 'Croatia',
};

/** Who sells at a facility, as receipts name it. */
export const sellerDetails = ({ company, address, location }: Facility): ReceiptData['sellerDetails'] => ({
  company,
  address: { ...address, country: { alpha2: location, name: countryNames[location] } },
  organizationNumber: `55${company.id}000-000${company.id}`,
  email: 'hello@otter.test',
  phoneNumber: { number: '0701740690', countryCode: 46 },
});
