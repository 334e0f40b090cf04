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
  { asked: "the facility's own refusal", key: 'couponsEnabled', unitId: 7, value: false },
  { asked: "the facility's own null", key: 'youthMaxAge', unitId: 7, value: null },
  { asked: 'a key that the facility leaves open', key: 'showReceipts', unitId: 7, value: true },
  { asked: 'an unknown facility', key: 'couponsEnabled', unitId: 8, value: true },
  { asked: 'no facility', key: 'couponsEnabled', unitId: undefined, value: true },
  { asked: 'what nobody decides', key: 'showInvoicesPage', unitId: 7, value: undefined },
] as const)('$asked gives $value', ({ key, unitId, value }) => {
  expect(getSetting(state, key, unitId)).toBe(value);
});

it('finds nothing before the installation is loaded', () => {
  const empty = { app: { systemSettings: null }, businessUnits: { businessUnits: null } };
  expect(getSetting(empty, 'showReceipts', 7)).toBeUndefined();
});
