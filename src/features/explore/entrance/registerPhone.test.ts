import { serve } from '@/foundation/api/mockServer';
import type { CustomerDevice } from '@/foundation/models/records';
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
};
const outdatedPhone = { ...phone, firebaseToken: 'an older token' };
const otherPhone = { ...phone, id: 8, deviceId: 'other', lastBecamePrimary: '2027-02-01T10:00:00.000Z' };

const add = 'POST /customers/42/devices';
const choose = 'POST /customers/42/devices/9/primary';
const load = 'GET /customers/42/devices';

const createStoreWith = (devices: CustomerDevice[]) =>
  createReduxStore({
    ...initialState,
    session: {},
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, devices },
  });

afterEach(() => jest.restoreAllMocks());

it.each([
  { what: "a member's first phone", devices: [], requests: [add, choose, load] },
  { what: 'a second phone', devices: [otherPhone], requests: [add, load] },
  { what: 'a known phone', devices: [phone], requests: [] },
  { what: 'a known phone with a new push token', devices: [outdatedPhone], requests: [add], known: outdatedPhone },
  {
    what: 'a known phone whose push token cannot be read',
    devices: [outdatedPhone],
    hasToken: false,
    requests: [],
    known: outdatedPhone,
  },
])('registers $what by $requests', async ({ devices, hasToken = true, requests, known = phone }) => {
  if (!hasToken) {
    jest.spyOn(console, 'warn').mockReturnValueOnce();
    jest.spyOn(push, 'getPushToken').mockRejectedValueOnce(new Error('no push service'));
  }
  const asked = serve({ [add]: phone, [choose]: {}, [load]: [phone] });
  const store = createStoreWith(devices);
  await store.dispatch(registerPhone());
  expect(asked).toEqual(requests);
  expect(store.getState().customer.customerDevice).toEqual(known);
});

it('adds a phone again after a failure, and once for all who ask meanwhile', async () => {
  const refused = serve({ [add]: phone });
  const store = createStoreWith([]);
  await expect(store.dispatch(registerPhone())).rejects.toThrow();
  expect(refused).toEqual([add, choose]);
  const asked = serve({ [add]: phone, [choose]: {}, [load]: [phone] });
  expect(await Promise.all([store.dispatch(registerPhone()), store.dispatch(registerPhone())])).toEqual([true, true]);
  expect(asked).toEqual([add, choose, load]);
});

it('adds a phone once, though the club lists it under another id', async () => {
  const asked = serve({ [add]: phone, [choose]: {}, [load]: [otherPhone] });
  const store = createStoreWith([]);
  expect(await store.dispatch(registerPhone())).toBe(false);
  expect(await store.dispatch(registerPhone())).toBe(false);
  expect(asked).toEqual([add, choose, load]);
});
