import { getEnabledValueForConsent, isConsentInitiallyGiven } from './consents';

type Member = Parameters<typeof isConsentInitiallyGiven>[2];
const defaults = { SMS: true, EMAIL: undefined, MAIL: false };

it.each([
  { is: 'is', person: 'a newcomer whose club ticks it by default', customer: null, type: 'SMS', isGiven: true },
  {
    is: 'is not',
    person: 'a newcomer whose club has no default for it',
    customer: null,
    type: 'EMAIL',
    isGiven: false,
  },
  {
    is: 'is not',
    person: 'a newcomer whose club has no default for it',
    customer: null,
    type: 'PHOTO',
    isGiven: false,
  },
  { is: 'is not', person: 'a member without consents', customer: { consents: [] }, type: 'SMS', isGiven: false },
  { is: 'is', person: 'a member with this consent', customer: { consents: [{ id: 3 }] }, type: 'PHOTO', isGiven: true },
  {
    is: 'is',
    person: 'a member whose consent has its id as a text',
    customer: { consents: [{ id: '3' }] },
    type: 'SMS',
    isGiven: true,
  },
  {
    is: 'is not',
    person: 'a member with another consent',
    customer: { consents: [{ id: 4 }] },
    type: 'SMS',
    isGiven: false,
  },
])('the $type consent $is ticked when the form opens for $person', ({ customer, type, isGiven }) => {
  expect(isConsentInitiallyGiven(3, type, customer as Member, defaults)).toBe(isGiven);
});

it.each([
  {
    ability: 'cannot withdraw',
    allowedChange: 'given',
    canBeGiven: true,
    canBeTakenBack: false,
    isGiven: true,
    canChange: false,
  },
  {
    ability: 'can give',
    allowedChange: 'given',
    canBeGiven: true,
    canBeTakenBack: false,
    isGiven: false,
    canChange: true,
  },
  {
    ability: 'can withdraw',
    allowedChange: 'withdrawn',
    canBeGiven: false,
    canBeTakenBack: true,
    isGiven: true,
    canChange: true,
  },
  {
    ability: 'cannot give',
    allowedChange: 'withdrawn',
    canBeGiven: undefined,
    canBeTakenBack: true,
    isGiven: false,
    canChange: false,
  },
])(
  'a member $ability a consent that can only be $allowedChange',
  ({ canBeGiven, canBeTakenBack, isGiven, canChange }) => {
    expect(getEnabledValueForConsent(canBeGiven, canBeTakenBack, isGiven)).toBe(canChange);
  },
);
