import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

const autogiroLabels = {
  WAITING_FOR_INTERNET_BANK_REGISTRATION: 'profilePage:waitForTheBank',
  INCOMPLETE: 'profilePage:incomplete',
  ERROR_RECEIVED_FROM_BGC: 'profilePage:errorMessagesFromBankgirot',
  DURING_PROCESSING_AT_BGC: 'profilePage:pending',
  REGISTERED_AT_BCG: 'profilePage:created', // the server spells this one with its last letters swapped
  NOT_REGISTERED_AT_BGC: 'profilePage:notCreated',
  PENDING_ADD: 'profilePage:pendingRegistration',
  PENDING_MODIFY: 'profilePage:pendingChange',
  PENDING_DELETE: 'profilePage:pendingRemoval',
  CONTRACT_NOT_SIGNED: 'profilePage:contractNotSigned',
} satisfies Record<string, TranslationKey>;

const avtalegiroLabels = {
  ACTIVE: 'profilePage:active',
  CANCELED: 'profilePage:cancelled',
  AT_DIRECT_DEBIT_PROVIDER: 'profilePage:waitingForApprovalFromNets',
  NOT_ACTIVATED: 'profilePage:notActivated',
} satisfies Record<string, TranslationKey>;

const labelOf =
  (labels: Partial<Record<string, TranslationKey>>) => (code: string | null | undefined, t: Translate) => {
    const label = code && labels[code];
    return label ? t(label) : null;
  };
export const getAutogiroConsentStatus = labelOf(autogiroLabels);
export const getAvtalegiroConsentStatus = labelOf(avtalegiroLabels);

const getRank = (code: string | null | undefined) => (code === 'CONTRACT_NOT_SIGNED' ? 2 : 1);

/** Sorts what the member has still to do behind what the banks do. */
export const compareAutogiroConsentStatusCodes = (a: string | null | undefined, b: string | null | undefined) =>
  getRank(a) - getRank(b);
