/*
 * Creates the companies that run the facilities. Their numbers are derived from the id: company 3
 * gets the account 5003-0003. Only the two Norwegian ones set useDirectDebitNoWebRegistration, one
 * to true and one to false.
 */
import type { Company } from '@/foundation/models/records';
import { getOrganizationNumber } from '../rules/sellerDetails';

const company = (id: number, name: string, settings: Company['settings'] = {}): Company => ({
  id,
  name,
  organizationNumber: getOrganizationNumber(id),
  directDebitAccountNumber: `500${id}-000${id}`,
  settings,
});

export const createCompanies = (): Company[] => [
  company(1, 'Merry Otter Sweden'),
  company(2, 'Daisy Lane Friends'),
  company(3, 'Merry Otter Denmark'),
  company(4, 'Merry Otter Norway', { useDirectDebitNoWebRegistration: true }),
  company(5, 'Ginger Inlet Friends', { useDirectDebitNoWebRegistration: false }),
  company(6, 'Merry Otter Croatia'),
];
