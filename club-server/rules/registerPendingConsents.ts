import type { Club } from '../core/club';

const isWaitingForBank = ({ code }: { code: string }) => code === 'PENDING_ADD' || code === 'PENDING_MODIFY';

/** At night the banks answer: signed consents become registered. */
export function passMidnight({ records }: Club) {
  for (const consent of records.consents.all()) {
    if (consent.kind === 'AUTOGIRO' && consent.customerHasSignedContract && consent.statuses.some(isWaitingForBank)) {
      consent.statuses = [{ code: 'REGISTERED_AT_BCG' }];
    }
    if (consent.kind === 'AVTALEGIRO' && consent.status.code === 'AT_DIRECT_DEBIT_PROVIDER') {
      consent.status = { code: 'ACTIVE' };
    }
  }
}
