import type { Translate } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';

const autogiroLabelKeys = {
  WAITING_FOR_INTERNET_BANK_REGISTRATION: 'profilePage:waitForTheBank',
  INCOMPLETE: 'profilePage:incomplete',
  ERROR_RECEIVED_FROM_BGC: 'profilePage:errorMessagesFromBankgirot',
  DURING_PROCESSING_AT_BGC: 'profilePage:pending',
  REGISTERED_AT_BCG: 'profilePage:created', // the server spells BGC like this here
  NOT_REGISTERED_AT_BGC: 'profilePage:notCreated',
  PENDING_ADD: 'profilePage:pendingRegistration',
  PENDING_MODIFY: 'profilePage:pendingChange',
  PENDING_DELETE: 'profilePage:pendingRemoval',
  CONTRACT_NOT_SIGNED: 'profilePage:contractNotSigned',
} satisfies Record<string, TranslationKey>;

const avtalegiroLabelKeys = {
  ACTIVE: 'profilePage:active',
  CANCELED: 'profilePage:cancelled',
  AT_DIRECT_DEBIT_PROVIDER: 'profilePage:waitingForApprovalFromNets',
  NOT_ACTIVATED: 'profilePage:notActivated',
} satisfies Record<string, TranslationKey>;

/** Creates a function that returns the text for a status code, or null for an unknown code. */
const createStatusTranslator =
  (labelKeys: Partial<Record<string, TranslationKey>>) => (code: string | null | undefined, t: Translate) => {
    const labelKey = code && labelKeys[code];
    return labelKey ? t(labelKey) : null;
  };
export const getAutogiroConsentStatus = createStatusTranslator(autogiroLabelKeys);
export const getAvtalegiroConsentStatus = createStatusTranslator(avtalegiroLabelKeys);

const getSortRank = (code: string | null | undefined) => (code === 'CONTRACT_NOT_SIGNED' ? 2 : 1);

/** A compare function for `sort`. Puts contracts that the member still has to sign after all other statuses. */
export const compareAutogiroConsentStatusCodes = (a: string | null | undefined, b: string | null | undefined) =>
  getSortRank(a) - getSortRank(b);
