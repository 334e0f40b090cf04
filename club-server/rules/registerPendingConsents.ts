import type { Club } from '../core/club';

const isWaitingForBank = ({ code }: { code: string }) => code === 'PENDING_ADD' || code === 'PENDING_MODIFY';

/** Activates the direct debit consents that the banks process at night. An Autogiro consent must be signed first. */
export function registerPendingConsents({ records }: Club) {
  for (const consent of records.consents.all()) {
    if (consent.kind === 'AUTOGIRO' && consent.customerHasSignedContract && consent.statuses.some(isWaitingForBank)) {
      consent.statuses = [{ code: 'REGISTERED_AT_BCG' }];
    }
    if (consent.kind === 'AVTALEGIRO' && consent.status.code === 'AT_DIRECT_DEBIT_PROVIDER') {
      consent.status = { code: 'ACTIVE' };
    }
  }
}
