import type { BusinessUnit } from '../models/records';
import { getSetting } from './useSetting';

const unit: BusinessUnit = {
  id: 7,
  name: 'Apple Yard',
  address: { street: '', postalCode: '', city: '' },
  location: 'SE',
  company: { id: 1, name: '' },
  settings: { couponsEnabled: false, youthMaxAge: null },
};
const state = {
  app: {
    systemSettings: [
      { key: 'couponsEnabled', value: true },
      { key: 'youthMaxAge', value: 19 },
      { key: 'showReceipts', value: true },
      { key: 'showReceipts', value: false },
    ],
  },
  businessUnits: { businessUnits: [unit] },
};

it.each([
  { setting: 'that the facility sets to false', key: 'couponsEnabled', unitId: 7, value: false },
  { setting: 'that the facility sets to null', key: 'youthMaxAge', unitId: 7, value: null },
  { setting: 'that only the club sets', key: 'showReceipts', unitId: 7, value: true },
  { setting: 'of an unknown facility', key: 'couponsEnabled', unitId: 8, value: true },
  { setting: 'without a facility', key: 'couponsEnabled', unitId: undefined, value: true },
  { setting: 'that nobody sets', key: 'showInvoicesPage', unitId: 7, value: undefined },
] as const)(
  "returns the facility's own value, otherwise the club's: $value for a setting $setting",
  ({ key, unitId, value }) => {
    expect(getSetting(state, key, unitId)).toBe(value);
  },
);

it('returns undefined for any setting until the data of the club has loaded', () => {
  const empty = { app: { systemSettings: null }, businessUnits: { businessUnits: null } };
  expect(getSetting(empty, 'showReceipts', 7)).toBeUndefined();
});
