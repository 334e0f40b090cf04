import { serve } from '@/foundation/api/fakeClub';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import * as push from '@/platform/push';
import { registerPhone } from './registerPhone';

const phone = {
  id: 9,
  deviceId: 'device-under-test',
  deviceModel: 'model',
  platform: 'android',
  manufaturer: 'manufacturer',
  firebaseToken: 'simulated-phone',
  lastBecamePrimary: null,
};
const outdatedPhone = { ...phone, firebaseToken: 'an older token' };
const otherPhone = { ...phone, id: 8, deviceId: 'other', lastBecamePrimary: '2027-02-01T10:00:00.000Z' };

const add = 'POST /customers/42/devices';
const choose = 'POST /customers/42/devices/9/primary';
const load = 'GET /customers/42/devices';

afterEach(() => jest.restoreAllMocks());

it.each([
  { what: "a member's first phone", devices: [], requests: [add, choose, load] },
  { what: 'a second phone', devices: [otherPhone], requests: [add, load] },
  { what: 'a known phone', devices: [phone], requests: [], known: phone },
  { what: 'a known phone with a new push token', devices: [outdatedPhone], requests: [add], known: outdatedPhone },
  {
    what: 'a known phone whose push token cannot be read',
    devices: [outdatedPhone],
    hasToken: false,
    requests: [],
    known: outdatedPhone,
  },
])('registers $what by $requests', async ({ devices, hasToken = true, requests, known = null }) => {
  if (!hasToken) {
    jest.spyOn(console, 'warn').mockReturnValueOnce();
    jest.spyOn(push, 'getPushToken').mockRejectedValueOnce(new Error('no push service'));
  }
  const asked = serve({ [add]: phone, [choose]: {}, [load]: [phone] });
  const store = createReduxStore({
    ...initialState,
    session: {},
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, devices },
  });
  await store.dispatch(registerPhone());
  expect(asked).toEqual(requests);
  expect(store.getState().customer.customerDevice).toEqual(known);
});

it('adds a phone once, though the club lists it under another id', async () => {
  const asked = serve({ [add]: phone, [choose]: {}, [load]: [otherPhone] });
  const store = createReduxStore({
    ...initialState,
    session: {},
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, devices: [] },
  });
  await store.dispatch(registerPhone());
  await store.dispatch(registerPhone());
  expect(asked).toEqual([add, choose, load]);
});
