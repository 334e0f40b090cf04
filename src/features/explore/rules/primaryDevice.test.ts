/*
 * Checks the choice of the primary phone, the access to doors that follows from it, and the wait
 * before the next change. The cases share four phones whose `deviceId` tells them apart, since
 * they all have the same `id`. Only the cases about waiting depend on the current time, and they
 * set the clock themselves.
 */
import type { CustomerDevice } from '@/foundation/models/records';
import { getDaysUntilDeviceChange, getDoorAccess, getLatestPrimaryDevice } from './primaryDevice';

const createPhone = (deviceId: string, lastBecamePrimary: string | null): CustomerDevice => ({
  id: 1,
  deviceId,
  deviceModel: '',
  platform: 'android',
  manufaturer: '',
  firebaseToken: '',
  lastBecamePrimary,
});
const unused = createPhone('unused', null);
const old = createPhone('old', '2027-02-01T10:00:00.000Z');
const current = createPhone('current', '2027-02-20T10:00:00.000Z');
/**
 * 11:00 at +01:00 is the same instant as 10:00 UTC, so this phone ties with `current` although its
 * text is different and sorts later.
 */
const sameTime = createPhone('sameTime', '2027-02-20T11:00:00.000+01:00');

it.each([
  { situation: 'the list of phones is loading', devices: null, primary: undefined },
  { situation: 'no phone has ever been the primary one', devices: [unused], primary: undefined },
  { situation: 'the primary phone has changed', devices: [old, unused, current, sameTime], primary: 'current' },
  {
    situation: 'two phones became the primary one at the same time',
    devices: [sameTime, current],
    primary: 'sameTime',
  },
])('returns $primary as the latest primary phone when $situation', ({ devices, primary }) => {
  // A later phone replaces an earlier one only if its time is strictly after, so the first phone
  // in the list wins a tie. Both orders of `current` and `sameTime` are tested for that reason.
  expect(getLatestPrimaryDevice(devices)?.deviceId).toBe(primary);
});

it.each([
  { situation: 'the list of phones is loading', devices: null, customerDevice: current, access: 'LOADING' },
  {
    situation: 'the list of phones failed to load',
    devices: null,
    devicesError: 'ANY',
    customerDevice: current,
    access: 'LIST_FAILED',
  },
  { situation: 'this phone is not registered', devices: [current], customerDevice: null, access: 'NOT_REGISTERED' },
  {
    situation: 'another phone is the primary one',
    devices: [old, current],
    customerDevice: old,
    access: 'OTHER_PHONE',
  },
  { situation: 'there is no primary phone yet', devices: [unused], customerDevice: unused, access: 'OTHER_PHONE' },
  { situation: 'this phone is the primary one', devices: [old, current], customerDevice: current, access: 'ALLOWED' },
])('returns $access as the access to doors when $situation', ({ access, devicesError = null, ...devices }) => {
  // In the case with an error the list is null too, which shows that the error takes precedence
  // over LOADING.
  expect(getDoorAccess({ ...devices, devicesError })).toBe(access);
});

// Only whole days count. From 20 February 10:00 to 23 February 16:00 is 3 days and 6 hours, so 7 -
// 3 = 4 are left. At 09:59 on the 27th only 6 days are complete, which leaves 1.
it.each([
  { situation: '3 of 7 days have passed', now: '2027-02-23T16:00:00Z', waitingDays: 7, daysLeft: 4 },
  { situation: 'the 7th day has not quite passed', now: '2027-02-27T09:59:00Z', waitingDays: 7, daysLeft: 1 },
  { situation: '7 of 7 days have passed', now: '2027-02-27T10:00:00Z', waitingDays: 7, daysLeft: 0 },
  { situation: 'there is no waiting period', now: '2027-02-20T10:00:01Z', waitingDays: undefined, daysLeft: 0 },
  {
    situation: 'there is no primary phone yet',
    now: '2027-02-20T10:00:01Z',
    waitingDays: 7,
    primary: undefined,
    daysLeft: 0,
  },
])('getDaysUntilDeviceChange returns $daysLeft when $situation', ({ now, waitingDays, daysLeft, ...overrides }) => {
  // The function reads the current time itself, so the clock must be set before the call.
  jest.useFakeTimers({ now: new Date(now) });
  // Looks for the key instead of the value, because one case passes `undefined` on purpose and
  // must not fall back to `current`.
  const primary = 'primary' in overrides ? overrides.primary : current;
  expect(getDaysUntilDeviceChange(primary, waitingDays)).toBe(daysLeft);
});
