import type { DebitMethod } from '@/foundation/models/records';
import { getKnownPersonalId, getPersonalIdNeed } from './getPersonalIdNeed';

const guest = { isMember: false, isAlwaysRequired: false };
const member = { isMember: true, isAlwaysRequired: false };

type Case = typeof guest & { who: string; at: string; debit?: DebitMethod; knownId?: string; need: string };
it.each<Case>([
  { who: 'a newcomer', at: 'SE', ...guest, need: 'OPTIONAL' },
  { who: 'a newcomer where nobody is taken without one', at: 'SE', ...guest, isAlwaysRequired: true, need: 'REQUIRED' },
  { who: 'a newcomer who pays by Autogiro', at: 'SE', ...guest, debit: 'DIRECT_DEBIT_SE', need: 'REQUIRED' },
  { who: 'a newcomer who pays by PBS', at: 'DK', ...guest, debit: 'DIRECT_DEBIT_DK', need: 'REQUIRED' },
  { who: 'a newcomer', at: 'HR', ...guest, need: 'OPTIONAL' },
  { who: 'a newcomer who pays by Avtalegiro', at: 'NO', ...guest, debit: 'DIRECT_DEBIT_NO', need: 'NONE' },
  { who: 'a newcomer', at: 'NO', ...guest, isAlwaysRequired: true, need: 'NONE' },
  { who: 'a known member', at: 'SE', ...member, knownId: '19900514-2387', need: 'REQUIRED' },
  { who: 'a member without a number', at: 'SE', ...member, need: 'NONE' },
  { who: 'such a member who pays by Autogiro', at: 'SE', ...member, debit: 'DIRECT_DEBIT_SE', need: 'REQUIRED' },
  { who: 'a member without a number', at: 'HR', ...member, isAlwaysRequired: true, need: 'NONE' },
])('$who in $at, $debit: $need', ({ at, debit, need, who, ...situation }) => {
  const subscription = debit ? { debitMethod: debit } : null;
  expect(getPersonalIdNeed({ facility: { location: at }, subscription, ...situation })).toBe(need);
});

it.each([
  { home: 'SE', facility: 'SE', ssn: '19900514-2387', known: '19900514-2387' },
  { home: 'DK', facility: 'DK', ssn: '230487-2346', known: '2304872346' },
  { home: 'HR', facility: 'HR', ssn: '12345678901', known: '12345678901' },
  { home: 'DK', facility: 'SE', ssn: '230487-2346', known: undefined },
  { home: 'NO', facility: 'NO', ssn: '07038645132', known: undefined },
])('knows $ssn from $home in $facility as $known', ({ home, facility, ssn, known }) => {
  expect(getKnownPersonalId({ ssn, businessUnit: { location: home } }, { location: facility })).toBe(known);
});
