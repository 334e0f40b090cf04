/*
 * Checks two decisions about consents: whether one starts ticked, and whether the member may
 * change it. The first uses the club's defaults for a newcomer and the stored consents for a
 * member. The second depends on the current state, which selects the one of the two permissions
 * that matters.
 */
import { getEnabledValueForConsent, isConsentInitiallyGiven } from './consents';

type Member = Parameters<typeof isConsentInitiallyGiven>[2];
/**
 * `EMAIL` is present but undefined, and `PHOTO` is absent; both have to count as not ticked.
 */
const defaults = { SMS: true, EMAIL: undefined, MAIL: false };

it.each([
  {
    tickedOrNot: 'ticked',
    person: 'a newcomer whose club ticks it by default',
    customer: null,
    type: 'SMS',
    isGiven: true,
  },
  {
    tickedOrNot: 'not ticked',
    person: 'a newcomer whose club has no default for it',
    customer: null,
    type: 'EMAIL',
    isGiven: false,
  },
  {
    tickedOrNot: 'not ticked',
    person: 'a newcomer whose club has no default for it',
    customer: null,
    type: 'PHOTO',
    isGiven: false,
  },
  {
    tickedOrNot: 'not ticked',
    person: 'a member without consents',
    customer: { consents: [] },
    type: 'SMS',
    isGiven: false,
  },
  {
    tickedOrNot: 'ticked',
    person: 'a member with this consent',
    customer: { consents: [{ id: 3 }] },
    type: 'PHOTO',
    isGiven: true,
  },
  {
    tickedOrNot: 'ticked',
    person: 'a member whose consent has a string as its id',
    customer: { consents: [{ id: '3' }] },
    type: 'SMS',
    isGiven: true,
  },
  {
    tickedOrNot: 'not ticked',
    person: 'a member with another consent',
    customer: { consents: [{ id: 4 }] },
    type: 'SMS',
    isGiven: false,
  },
])('the $type consent is $tickedOrNot when the form opens for $person', ({ customer, type, isGiven }) => {
  // The consent under test has the id 3 in each case. A member with an empty list gets no tick for
  // `SMS` although its default is true, because the defaults only apply when there is no customer.
  expect(isConsentInitiallyGiven(3, type, customer as Member, defaults)).toBe(isGiven);
});

// In the last case the permission to give is undefined, which has to come out as false.
it.each([
  {
    canOrCannotChange: 'cannot withdraw',
    givenOrWithdrawn: 'given',
    canBeGiven: true,
    canBeTakenBack: false,
    isGiven: true,
    canChange: false,
  },
  {
    canOrCannotChange: 'can give',
    givenOrWithdrawn: 'given',
    canBeGiven: true,
    canBeTakenBack: false,
    isGiven: false,
    canChange: true,
  },
  {
    canOrCannotChange: 'can withdraw',
    givenOrWithdrawn: 'withdrawn',
    canBeGiven: false,
    canBeTakenBack: true,
    isGiven: true,
    canChange: true,
  },
  {
    canOrCannotChange: 'cannot give',
    givenOrWithdrawn: 'withdrawn',
    canBeGiven: undefined,
    canBeTakenBack: true,
    isGiven: false,
    canChange: false,
  },
])(
  'a member $canOrCannotChange a consent that can only be $givenOrWithdrawn',
  ({ canBeGiven, canBeTakenBack, isGiven, canChange }) => {
    expect(getEnabledValueForConsent(canBeGiven, canBeTakenBack, isGiven)).toBe(canChange);
  },
);
