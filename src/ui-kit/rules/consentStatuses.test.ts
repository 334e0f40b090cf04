/*
 * Checks the texts shown for consent status codes and the order in which the codes are sorted. A
 * code must match a table key exactly: the Autogiro table has REGISTERED_AT_BCG, so
 * REGISTERED_AT_BGC gives null.
 */
import { getTranslate } from '@/foundation/util/translator';
import {
  compareAutogiroConsentStatusCodes,
  getAutogiroConsentStatus,
  getAvtalegiroConsentStatus,
} from './consentStatuses';

it.each([
  { consent: 'Autogiro', code: 'CONTRACT_NOT_SIGNED', label: 'CONTRACT NOT SIGNED' },
  { consent: 'Autogiro', code: 'REGISTERED_AT_BCG', label: 'CREATED' },
  { consent: 'Autogiro', code: 'REGISTERED_AT_BGC', label: null },
  { consent: 'Autogiro', code: 'incomplete', label: null },
  { consent: 'Autogiro', code: undefined, label: null },
  { consent: 'Avtalegiro', code: 'CANCELED', label: 'CANCELLED' },
  { consent: 'Avtalegiro', code: 'CANCELLED', label: null },
])('shows the $consent status $code as "$label"', ({ consent, code, label }) => {
  const getStatus = consent === 'Autogiro' ? getAutogiroConsentStatus : getAvtalegiroConsentStatus;
  expect(getStatus(code, getTranslate())).toBe(label);
});

// Unsigned contracts rank 2 and everything else 1, so the others compare as 0 and `sort`, which is
// stable, leaves them in place.
it('sorts unsigned contracts last and keeps the order of the other statuses', () => {
  const codes = ['CONTRACT_NOT_SIGNED', 'PENDING_ADD', null, 'INCOMPLETE'];
  expect(codes.sort(compareAutogiroConsentStatusCodes)).toEqual([
    'PENDING_ADD',
    null,
    'INCOMPLETE',
    'CONTRACT_NOT_SIGNED',
  ]);
});
