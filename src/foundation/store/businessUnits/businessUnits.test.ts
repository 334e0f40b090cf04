/*
 * Checks which facility becomes the current one by passing lists of actions straight through the
 * reducer, and checks the payment methods with a store and a mocked server.
 */
import { mockServer } from '../../api/mockServer';
import type { AppData } from '../../models/AppData';
import type { BusinessUnit } from '../../models/records';
import {
  GLOBAL_RETRIEVE_APP_INFO_FROM_ASYNC_STORE_SUCCESS as APP_DATA_LOADED,
  GLOBAL_LOAD_INITIAL_DATA,
  type InitialData,
} from '../app/actions';
import { createReduxStore } from '../store';
import { clearPaymentMethods, selectBusinessUnit } from './actions';
import { getPaymentMethods } from './operations';
import { businessUnitsInitialState, businessUnitsReducer } from './reducer';

const loadFacilities = (...ids: number[]) =>
  APP_DATA_LOADED({ businessUnits: ids.map((id) => ({ id })) as BusinessUnit[] } as AppData);
const loadMember = (defaultBusinessUnitId: number | null) =>
  GLOBAL_LOAD_INITIAL_DATA.succeeded({ defaultBusinessUnitId } as InitialData);

// The order of the actions matters. A selection made before the list has loaded is ignored, as is
// an id that isn't in the list. A reload doesn't change a facility that is already set, so 8 stays
// current even when the new list contains only 7.
it.each([
  { facility: 'the first one in the list', actions: [loadFacilities(7, 8)], current: 7 },
  { facility: "the member's own one", actions: [loadFacilities(7, 8), loadMember(8)], current: 8 },
  {
    facility: "the first one if the member's own one is unknown",
    actions: [loadFacilities(7, 8), loadMember(9)],
    current: 7,
  },
  {
    facility: 'the same one after a reload',
    actions: [loadFacilities(7, 8), loadMember(8), loadFacilities(7)],
    current: 8,
  },
  {
    facility: 'the one that the member selects',
    actions: [loadFacilities(7, 8), selectBusinessUnit(8)],
    current: 8,
  },
  {
    facility: 'null until the list has loaded',
    actions: [selectBusinessUnit(8), loadMember(8), loadFacilities()],
    current: null,
  },
])('sets the current facility to $facility', ({ actions, current }) => {
  expect(actions.reduce(businessUnitsReducer, businessUnitsInitialState).currentBusinessUnitId).toBe(current);
});

it('keeps the payment methods when reloading them fails', async () => {
  const store = createReduxStore();
  const methods = [{ id: 1, type: 'SWISH' }];
  mockServer({ 'GET /businessunits/7/paymentmethods': methods });
  // The order id 0 counts as no order, so this sends the general request, which the mock answers.
  // The next call, with order 12, sends a different request that has no answer here, and so it
  // fails.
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
