/*
 * Runs `registerPhone` on a real store against a mock server, and compares the requests sent, in
 * order, with those expected. Which requests are needed depends on the devices already in the
 * store: whether this phone is among them, whether its push token is current, and whether another
 * phone is primary. The later tests cover the rule that a phone is added once per session, unless
 * adding it fails.
 */
import { mockServer } from '@/foundation/api/mockServer';
import type { CustomerDevice } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import * as push from '@/platform/push';
import { registerPhone } from './registerPhone';

/**
 * Apart from `id`, these values must equal what `registerPhone` reads from the simulated phone.
 * Another `deviceId` would make it look unregistered, and another token would cause an update.
 */
const phone = {
  id: 9,
  deviceId: 'device-under-test',
  deviceModel: 'model',
  platform: 'android',
  manufaturer: 'manufacturer',
  firebaseToken: 'simulated-phone',
};
const outdatedPhone = { ...phone, firebaseToken: 'an older token' };
/**
 * `lastBecamePrimary` makes this the member's primary phone, so a phone added next to it doesn't
 * become primary.
 */
const otherPhone = { ...phone, id: 8, deviceId: 'other', lastBecamePrimary: '2027-02-01T10:00:00.000Z' };

/**
 * These strings are both the keys of the mock replies and the entries in the list of requests.
 */
const addDevice = 'POST /customers/42/devices';
const setPrimary = 'POST /customers/42/devices/9/primary';
const loadDevices = 'GET /customers/42/devices';

/**
 * Each store gets a new `session` object. Additions are remembered by that object, so one test's
 * addition can't suppress the request in another.
 */
const createStoreWithDevices = (devices: CustomerDevice[]) =>
  createReduxStore({
    ...initialState,
    session: {},
    auth: { ...initialState.auth, customerId: 42 },
    customer: { ...initialState.customer, devices },
  });

afterEach(() => jest.restoreAllMocks());

// `storedPhone` still has the old token after an update, because the store receives the device as
// it was listed before the new token is sent.
it.each([
  { description: "a member's first phone", devices: [], expectedRequests: [addDevice, setPrimary, loadDevices] },
  { description: "a member's second phone", devices: [otherPhone], expectedRequests: [addDevice, loadDevices] },
  { description: 'a phone that is already registered', devices: [phone], expectedRequests: [] },
  {
    description: 'a registered phone with a new push token',
    devices: [outdatedPhone],
    expectedRequests: [addDevice],
    storedPhone: outdatedPhone,
  },
  {
    description: 'a registered phone whose push token cannot be read',
    devices: [outdatedPhone],
    hasToken: false,
    expectedRequests: [],
    storedPhone: outdatedPhone,
  },
])(
  'sends the requests $expectedRequests to register $description',
  async ({ devices, hasToken = true, expectedRequests, storedPhone = phone }) => {
    if (!hasToken) {
      jest.spyOn(console, 'warn').mockReturnValueOnce();
      // The phone is then described with an empty token, which must not replace the one on the
      // server.
      jest.spyOn(push, 'getPushToken').mockRejectedValueOnce(new Error('no push service'));
    }
    const requests = mockServer({ [addDevice]: phone, [setPrimary]: {}, [loadDevices]: [phone] });
    const store = createStoreWithDevices(devices);
    await store.dispatch(registerPhone());
    expect(requests).toEqual(expectedRequests);
    expect(store.getState().customer.customerDevice).toEqual(storedPhone);
  },
);

it('can register a phone after a failed attempt', async () => {
  // There is no reply for `setPrimary`, so the attempt fails after the phone was added. The
  // failure clears the remembered addition, and the second attempt sends all requests again.
  const requestsUntilFailure = mockServer({ [addDevice]: phone });
  const store = createStoreWithDevices([]);
  await expect(store.dispatch(registerPhone())).rejects.toThrow();
  expect(requestsUntilFailure).toEqual([addDevice, setPrimary]);
  const requests = mockServer({ [addDevice]: phone, [setPrimary]: {}, [loadDevices]: [phone] });
  expect(await store.dispatch(registerPhone())).toBe(true);
  expect(requests).toEqual([addDevice, setPrimary, loadDevices]);
});

it('adds a phone only once when called twice at the same time', async () => {
  const requests = mockServer({ [addDevice]: phone, [setPrimary]: {}, [loadDevices]: [phone] });
  const store = createStoreWithDevices([]);
  // Both calls find an empty device list, but the second one waits for the addition that the first
  // one started.
  expect(await Promise.all([store.dispatch(registerPhone()), store.dispatch(registerPhone())])).toEqual([true, true]);
  expect(requests).toEqual([addDevice, setPrimary, loadDevices]);
});

it('adds a phone only once, even if the server lists it under another device id', async () => {
  // The list that comes back has only the device id `other`, so both calls return false. The
  // second reuses the finished addition and sends nothing.
  const requests = mockServer({ [addDevice]: phone, [setPrimary]: {}, [loadDevices]: [otherPhone] });
  const store = createStoreWithDevices([]);
  expect(await store.dispatch(registerPhone())).toBe(false);
  expect(await store.dispatch(registerPhone())).toBe(false);
  expect(requests).toEqual([addDevice, setPrimary, loadDevices]);
});
