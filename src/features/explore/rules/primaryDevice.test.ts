import type { CustomerDevice } from '@/foundation/models/records';
import { getDaysUntilSwitch, getDoorAccess, getLatestPrimaryDevice } from './primaryDevice';

const phone = (deviceId: string, lastBecamePrimary: string | null): CustomerDevice => ({
  id: 1,
  deviceId,
  deviceModel: '',
  platform: 'android',
  manufaturer: '',
  firebaseToken: '',
  lastBecamePrimary,
});
const unused = phone('unused', null);
const old = phone('old', '2027-02-01T10:00:00.000Z');
const current = phone('current', '2027-02-20T10:00:00.000Z');
const twin = phone('twin', '2027-02-20T11:00:00.000+01:00');

it.each([
  { devices: null, primary: undefined },
  { devices: [unused], primary: undefined },
  { devices: [old, unused, current, twin], primary: 'current' },
  { devices: [twin, current], primary: 'twin' },
])('finds $primary to be the primary phone', ({ devices, primary }) => {
  expect(getLatestPrimaryDevice(devices)?.deviceId).toBe(primary);
});

it.each([
  { when: 'its list is loading', devices: null, customerDevice: current, access: 'LOADING' },
  { when: 'the list failed', devices: null, devicesError: 'ANY', customerDevice: current, access: 'LIST_FAILED' },
  { when: 'the club does not know it yet', devices: [current], customerDevice: null, access: 'NOT_REGISTERED' },
  { when: 'another phone is primary', devices: [old, current], customerDevice: old, access: 'OTHER_PHONE' },
  { when: 'no phone was ever primary', devices: [unused], customerDevice: unused, access: 'OTHER_PHONE' },
  { when: 'it is the primary one', devices: [old, current], customerDevice: current, access: 'ALLOWED' },
])('answers $access for a phone when $when', ({ access, devicesError = null, ...devices }) => {
  expect(getDoorAccess({ ...devices, devicesError })).toBe(access);
});

it.each([
  { now: '2027-02-23T16:00:00Z', waitingDays: 7, daysLeft: 4 },
  { now: '2027-02-27T09:59:00Z', waitingDays: 7, daysLeft: 1 },
  { now: '2027-02-27T10:00:00Z', waitingDays: 7, daysLeft: 0 },
  { now: '2027-02-20T10:00:01Z', waitingDays: undefined, daysLeft: 0 },
  { now: '2027-02-20T10:00:01Z', waitingDays: 7, primary: undefined, daysLeft: 0 },
])(
  'at $now, a member who must wait $waitingDays days waits $daysLeft more',
  ({ now, waitingDays, daysLeft, ...rest }) => {
    jest.useFakeTimers({ now: new Date(now) });
    const primary = 'primary' in rest ? rest.primary : current;
    expect(getDaysUntilSwitch(primary, waitingDays)).toBe(daysLeft);
  },
);
