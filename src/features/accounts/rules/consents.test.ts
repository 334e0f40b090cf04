import { getEnabledValueForConsent, isConsentGiven } from './consents';

type Member = Parameters<typeof isConsentGiven>[2];
const defaults = { SMS: true, EMAIL: undefined, MAIL: false };

it.each([
  { who: 'a newcomer', customer: null, type: 'SMS', isGiven: true },
  { who: 'a newcomer', customer: null, type: 'EMAIL', isGiven: false },
  { who: 'a newcomer', customer: null, type: 'PHOTO', isGiven: false },
  { who: 'a member who refused all', customer: { consents: [] }, type: 'SMS', isGiven: false },
  { who: 'a member who gave this one', customer: { consents: [{ id: 3 }] }, type: 'PHOTO', isGiven: true },
  { who: 'a member whose club writes it as text', customer: { consents: [{ id: '3' }] }, type: 'SMS', isGiven: true },
  { who: 'a member who gave another', customer: { consents: [{ id: 4 }] }, type: 'SMS', isGiven: false },
])('starts the $type consent of $who ticked: $isGiven', ({ customer, type, isGiven }) => {
  expect(isConsentGiven(3, type, customer as Member, defaults)).toBe(isGiven);
});

it.each([
  { canBeGiven: true, canBeTakenBack: false, isGiven: true, isEnabled: false },
  { canBeGiven: true, canBeTakenBack: false, isGiven: false, isEnabled: true },
  { canBeGiven: false, canBeTakenBack: true, isGiven: true, isEnabled: true },
  { canBeGiven: undefined, canBeTakenBack: true, isGiven: false, isEnabled: false },
])(
  'lets a member change a consent (given $isGiven, may give $canBeGiven, may take back $canBeTakenBack): $isEnabled',
  ({ canBeGiven, canBeTakenBack, isGiven, isEnabled }) => {
    expect(getEnabledValueForConsent(canBeGiven, canBeTakenBack, isGiven)).toBe(isEnabled);
  },
);
