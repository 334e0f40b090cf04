/*
 * Applies the two resets directly to the root reducer, without a store. Both start from the same
 * busy state, which mixes data of the member, of the club and of the phone, so the expected
 * results show what each reset keeps.
 */
import type { BusinessUnit } from '../models/records';
import { CHANGE_PROVIDER } from './app/actions';
import { LOGOUT } from './auth/actions';
import { TokenStatus } from './auth/reducer';
import { initialState, type RootState, rootReducer } from './rootReducer';

/**
 * The current unit is the second one, so the logout test can tell a return to the first unit (7)
 * from an unchanged choice (8).
 */
const units = [{ id: 7 }, { id: 8 }] as BusinessUnit[];
const busy: RootState = {
  ...initialState,
  app: {
    ...initialState.app,
    appId: 20,
    currentLanguage: 'sv-SE',
    isGuestUser: true,
    loadedInitialDataStatus: 'success',
  },
  auth: { ...initialState.auth, customerId: 1001, tokenStatus: TokenStatus.FOUND },
  businessUnits: { ...initialState.businessUnits, businessUnits: units, currentBusinessUnitId: 8 },
  toasts: { toastMessages: ['Booked'] },
  groupActivities: { ...initialState.groupActivities, groupClassFilter: ['Yoga'] },
};

it("clears the member's data but keeps the club's after a logout", () => {
  expect(rootReducer(busy, LOGOUT())).toEqual({
    ...initialState,
    app: { ...busy.app, loadedInitialDataStatus: null },
    auth: { ...initialState.auth, tokenStatus: TokenStatus.CLEARED },
    businessUnits: { ...initialState.businessUnits, businessUnits: units, currentBusinessUnitId: 7 },
    toasts: busy.toasts,
  });
});

it('keeps nothing but the language when the member changes to another club', () => {
  // `toEqual` compares contents, so the new empty `session` object equals the initial one.
  expect(rootReducer(busy, CHANGE_PROVIDER())).toEqual({
    ...initialState,
    app: { ...initialState.app, currentLanguage: 'sv-SE' },
  });
});
