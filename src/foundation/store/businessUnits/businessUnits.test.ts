import { serve } from '../../api/mockServer';
import type { AppData } from '../../models/AppData';
import type { BusinessUnit } from '../../models/records';
import {
  GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS as ARRIVE,
  GLOBAL_LOAD_INITIAL_DATA,
  type InitialData,
} from '../app/actions';
import { createReduxStore } from '../store';
import { clearPaymentMethods, selectBusinessUnit } from './actions';
import { getPaymentMethods } from './operations';
import { businessUnitsInitialState, businessUnitsReducer } from './reducer';

const arrive = (...ids: number[]) => ARRIVE({ businessUnits: ids.map((id) => ({ id })) as BusinessUnit[] } as AppData);
const load = (defaultBusinessUnitId: number | null) =>
  GLOBAL_LOAD_INITIAL_DATA.succeeded({ defaultBusinessUnitId } as InitialData);

it.each([
  { what: "the club's first facility", actions: [arrive(7, 8)], current: 7 },
  { what: "the member's own facility", actions: [arrive(7, 8), load(8)], current: 8 },
  { what: 'the first one to a member from elsewhere', actions: [arrive(7, 8), load(9)], current: 7 },
  { what: 'the same one when the list is renewed', actions: [arrive(7, 8), load(8), arrive(7)], current: 8 },
  { what: 'the one chosen', actions: [arrive(7, 8), selectBusinessUnit(8)], current: 8 },
  { what: 'none before the list is there', actions: [selectBusinessUnit(8), load(8), arrive()], current: null },
])('works with $what', ({ actions, current }) => {
  expect(actions.reduce(businessUnitsReducer, businessUnitsInitialState).currentBusinessUnitId).toBe(current);
});

it('keeps the ways to pay when they cannot be loaded again', async () => {
  const store = createReduxStore();
  const methods = [{ id: 1, type: 'SWISH' }];
  serve({ 'GET /businessunits/7/paymentmethods': methods });
  await store.dispatch(getPaymentMethods(7, 0));
  await store.dispatch(getPaymentMethods(7, 12));
  expect(store.getState().businessUnits).toMatchObject({
    isPaymentMethodsLoading: false,
    paymentMethods: methods,
    paymentMethodsError: 'REFUSED',
  });
  store.dispatch(clearPaymentMethods());
  expect(store.getState().businessUnits).toEqual(businessUnitsInitialState);
});
