/*
 * Checks which value getSetting picks when the club, the facility, both or neither set one. The
 * hand-made state holds only the two slices that the function reads, so no store is needed.
 */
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
/**
 * `showReceipts` is listed twice, and the first entry wins, so the expected value is true. No
 * facility has the id 8, so a lookup with it falls back to these club settings.
 */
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
  { situation: 'the club sets true, but the facility false', key: 'couponsEnabled', unitId: 7, value: false },
  { situation: 'the club sets 19, but the facility null', key: 'youthMaxAge', unitId: 7, value: null },
  { situation: 'only the club sets a value', key: 'showReceipts', unitId: 7, value: true },
  { situation: 'the club sets true, and the facility is unknown', key: 'couponsEnabled', unitId: 8, value: true },
  { situation: 'the club sets true, and no facility is given', key: 'couponsEnabled', unitId: undefined, value: true },
  { situation: 'neither the club nor the facility sets a value', key: 'showInvoicesPage', unitId: 7, value: undefined },
] as const)('getSetting returns $value if $situation', ({ key, unitId, value }) => {
  expect(getSetting(state, key, unitId)).toBe(value);
});

// Both lists are null before loading. The lookup must then give undefined instead of throwing.
it("getSetting returns undefined until the club's data has loaded", () => {
  const empty = { app: { systemSettings: null }, businessUnits: { businessUnits: null } };
  expect(getSetting(empty, 'showReceipts', 7)).toBeUndefined();
});
