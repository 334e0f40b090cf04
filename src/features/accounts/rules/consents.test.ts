import { getEnabledValueForConsent, isConsentInitiallyGiven } from './consents';

type Member = Parameters<typeof isConsentInitiallyGiven>[2];
const defaults = { SMS: true, EMAIL: undefined, MAIL: false };

it.each([
  { person: 'a newcomer', customer: null, type: 'SMS', isGiven: true },
  { person: 'a newcomer', customer: null, type: 'EMAIL', isGiven: false },
  { person: 'a newcomer', customer: null, type: 'PHOTO', isGiven: false },
  { person: 'a member without consents', customer: { consents: [] }, type: 'SMS', isGiven: false },
  { person: 'a member with this consent', customer: { consents: [{ id: 3 }] }, type: 'PHOTO', isGiven: true },
  {
    person: 'a member whose consent has its id as a text',
    customer: { consents: [{ id: '3' }] },
    type: 'SMS',
    isGiven: true,
  },
  { person: 'a member with another consent', customer: { consents: [{ id: 4 }] }, type: 'SMS', isGiven: false },
])('returns $isGiven as the initial value of the $type consent for $person', ({ customer, type, isGiven }) => {
  expect(isConsentInitiallyGiven(3, type, customer as Member, defaults)).toBe(isGiven);
});

it.each([
  { canBeGiven: true, canBeTakenBack: false, isGiven: true, canChange: false },
  { canBeGiven: true, canBeTakenBack: false, isGiven: false, canChange: true },
  { canBeGiven: false, canBeTakenBack: true, isGiven: true, canChange: true },
  { canBeGiven: undefined, canBeTakenBack: true, isGiven: false, canChange: false },
])(
  'returns whether a member can change a consent: $canChange for isGiven=$isGiven, canBeGiven=$canBeGiven and canBeTakenBack=$canBeTakenBack',
  ({ canBeGiven, canBeTakenBack, isGiven, canChange }) => {
    expect(getEnabledValueForConsent(canBeGiven, canBeTakenBack, isGiven)).toBe(canChange);
  },
);
