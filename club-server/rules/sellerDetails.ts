import type { CountryCode, ReceiptData } from '@/foundation/models/records';
import type { Facility } from '../records';

export const countryNames: Record<CountryCode, string> = {
  SE: 'Sweden',
  DK: 'Denmark',
  NO: 'Norway',
  HR: 'Croatia',
};

export const organizationNumberOf = (company: number) => `55${company}000-000${company}`;

/** Who sells at a facility, as receipts name it. */
export const sellerDetails = ({ company, address, location }: Facility): ReceiptData['sellerDetails'] => ({
  company,
  address: { ...address, country: { alpha2: location, name: countryNames[location] } },
  organizationNumber: organizationNumberOf(company.id),
  email: 'hello@otter.test',
  phoneNumber: { number: '0701740690', countryCode: 46 },
});
