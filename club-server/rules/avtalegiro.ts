import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { Avtalegiro, Member } from '../records';
import { consentsOf } from './paymentConsents';

/** A cancelled consent is as good as none. */
export const avtalegiroWith = (club: Club, member: number, company: number): Avtalegiro | undefined =>
  consentsOf(club, 'AVTALEGIRO', member).find(
    (consent) => consent.company.id === company && consent.status.code !== 'CANCELED',
  );

export function createAvtalegiro(club: Club, { id: owner }: Member, companyId: number): Avtalegiro {
  const { companies, consents } = club.records;
  const { id: company, name } = companies.get(companyId);
  if (avtalegiroWith(club, owner, company)) refuse(409, 'DIRECT_DEBIT_ALREADY_REGISTERED');
  const id = consents.nextId();
  const consent: Avtalegiro = {
    id,
    owner,
    kind: 'AVTALEGIRO',
    company: { id: company, name },
    kid: `${owner}${String(id).padStart(3, '0')}`,
    status: { code: 'NOT_ACTIVATED' },
  };
  consents.add(consent);
  return consent;
}

/** Makes the consent too, if there is none yet. */
export function registerAvtalegiro(club: Club, member: Member, company: number) {
  const consent = avtalegiroWith(club, member.id, company) ?? createAvtalegiro(club, member, company);
  if (consent.status.code !== 'ACTIVE') consent.status = { code: 'AT_DIRECT_DEBIT_PROVIDER' };
}
