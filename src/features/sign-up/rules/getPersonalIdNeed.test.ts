/*
 * Checks two decisions about the personal number: whether the form asks for it, and which known
 * number can be used at a facility. The first table varies country, membership, debit method and
 * the club's setting, the second the home country and the facility's country. The rules for
 * countries and debit methods aren't mocked, so a change to them can fail here too.
 */
import type { DebitMethod } from '@/foundation/models/records';
import { getKnownPersonalId, getPersonalIdNeed } from './getPersonalIdNeed';

/**
 * A case that sets `isAlwaysRequired` has to do so after spreading one of these, or the spread
 * would turn it back to false.
 */
const guest = { isMember: false, isAlwaysRequired: false };
const member = { isMember: true, isAlwaysRequired: false };

type Case = typeof guest & { who: string; at: string; debit?: DebitMethod; initialId?: string; need: string };
it.each<Case>([
  { who: 'a newcomer', at: 'SE', ...guest, need: 'OPTIONAL' },
  {
    who: 'a newcomer to a club that always requires a number',
    at: 'SE',
    ...guest,
    isAlwaysRequired: true,
    need: 'REQUIRED',
  },
  { who: 'a newcomer who pays by Autogiro', at: 'SE', ...guest, debit: 'DIRECT_DEBIT_SE', need: 'REQUIRED' },
  { who: 'a newcomer who pays by PBS', at: 'DK', ...guest, debit: 'DIRECT_DEBIT_DK', need: 'REQUIRED' },
  { who: 'a newcomer', at: 'HR', ...guest, need: 'OPTIONAL' },
  { who: 'a newcomer who pays by Avtalegiro', at: 'NO', ...guest, debit: 'DIRECT_DEBIT_NO', need: 'NONE' },
  {
    who: 'a newcomer to a club that always requires a number',
    at: 'NO',
    ...guest,
    isAlwaysRequired: true,
    need: 'NONE',
  },
  { who: 'a member with a number', at: 'SE', ...member, initialId: '19900514-2387', need: 'REQUIRED' },
  { who: 'a member without a number', at: 'SE', ...member, need: 'NONE' },
  {
    who: 'a member without a number who pays by Autogiro',
    at: 'SE',
    ...member,
    debit: 'DIRECT_DEBIT_SE',
    need: 'REQUIRED',
  },
  {
    who: 'a member without a number, at a club that always requires one',
    at: 'HR',
    ...member,
    isAlwaysRequired: true,
    need: 'NONE',
  },
])('getPersonalIdNeed returns $need in $at for $who', ({ at, debit, need, who, ...situation }) => {
  // `who` is only for the title and is taken out, so that `situation` holds nothing but fields of
  // the context.
  const subscription = debit ? { debitMethod: debit } : null;
  expect(getPersonalIdNeed({ facility: { location: at }, subscription, ...situation })).toBe(need);
});

// Two places in the same country aren't enough: Norway is none of the three supported countries,
// so its members get undefined. Only the Danish number changes, from 230487-2346 to 2304872346.
it.each([
  { home: 'SE', facility: 'SE', ssn: '19900514-2387', expected: '19900514-2387' },
  { home: 'DK', facility: 'DK', ssn: '230487-2346', expected: '2304872346' },
  { home: 'HR', facility: 'HR', ssn: '12345678901', expected: '12345678901' },
  { home: 'DK', facility: 'SE', ssn: '230487-2346', expected: undefined },
  { home: 'NO', facility: 'NO', ssn: '07038645132', expected: undefined },
])(
  'getKnownPersonalId returns $expected for a member from $home with the number $ssn at a facility in $facility',
  ({ home, facility, ssn, expected }) => {
    expect(getKnownPersonalId({ ssn, businessUnit: { location: home } }, { location: facility })).toBe(expected);
  },
);
