import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { Avtalegiro, Member } from '../records';
import { getMemberConsents } from './paymentConsents';

/** Finds a member's Avtalegiro consent with a company. Ignores cancelled consents. */
export const findAvtalegiro = (club: Club, memberId: number, companyId: number): Avtalegiro | undefined =>
  getMemberConsents(club, 'AVTALEGIRO', memberId).find(
    (consent) => consent.company.id === companyId && consent.status.code !== 'CANCELED',
  );

/** Creates a member's consent to Norwegian direct debit (Avtalegiro). It has no effect until the member registers it on
 * a web page. */
export function createAvtalegiro(club: Club, { id: owner }: Member, requestedCompanyId: number): Avtalegiro {
  const { companies, consents } = club.records;
  const { id: companyId, name } = companies.get(requestedCompanyId);
  if (findAvtalegiro(club, owner, companyId)) throwHttpError(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  const id = consents.nextId();
  const consent: Avtalegiro = {
    id,
    owner,
    kind: 'AVTALEGIRO',
    company: { id: companyId, name },
    kid: `${owner}${String(id).padStart(3, '0')}`,
    status: { code: 'NOT_ACTIVATED' },
  };
  consents.add(consent);
  return consent;
}

/** Sends the member's consent to the direct debit provider, which activates it at midnight. Creates the consent if
 * there is none. */
export function registerAvtalegiro(club: Club, member: Member, companyId: number) {
  const consent = findAvtalegiro(club, member.id, companyId) ?? createAvtalegiro(club, member, companyId);
  if (consent.status.code !== 'ACTIVE') consent.status = { code: 'AT_DIRECT_DEBIT_PROVIDER' };
}
