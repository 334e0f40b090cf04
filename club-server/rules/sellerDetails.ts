/*
 * Builds the seller part of a receipt from a facility's record, looking up its country's name and
 * deriving the organization number from the company's id.
 */
import type { CountryCode, ReceiptData } from '@/foundation/models/records';
import type { Facility } from '../records';

/**
 * `Record` makes a name for each `CountryCode` mandatory at compile time.
 */
export const countryNames: Record<CountryCode, string> = {
  SE: 'Sweden',
  DK: 'Denmark',
  NO: 'Norway',
  HR: 'Croatia',
};

/**
 * The id appears twice: company 7 gets 557000-0007.
 */
export const getOrganizationNumber = (companyId: number) => `55${companyId}000-000${companyId}`;

export const getSellerDetails = ({ company, address, location }: Facility): ReceiptData['sellerDetails'] => ({
  company,
  address: { ...address, country: { alpha2: location, name: countryNames[location] } },
  organizationNumber: getOrganizationNumber(company.id),
  email: 'hello@otter.test',
  phoneNumber: { number: '0701740690', countryCode: 46 },
});
