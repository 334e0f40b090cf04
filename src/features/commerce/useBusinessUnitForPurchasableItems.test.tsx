/*
 * Checks which facility the hook selects as the cart and the member's current facility change.
 * Each test starts at facility 1 with a cart at facility 2, so the number returned reveals where
 * the choice came from.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Order } from '@/foundation/models/records';
import { selectBusinessUnit } from '@/foundation/store/businessUnits/actions';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { GET_CART_DETAILS, resetCart } from './store/orders/actions';
import { useBusinessUnitForPurchasableItems } from './useBusinessUnitForPurchasableItems';

/**
 * The hook only reads the `id` of a facility, so the other fields are left out.
 */
const units = [1, 2, 3].map((id) => ({ id }) as NonNullable<typeof initialState.businessUnits.businessUnits>[number]);

/** Renders the hook at facility 1, and then fills the cart at facility 2. */
const renderWithCart = () => {
  const store = createReduxStore({
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits: units, currentBusinessUnitId: 1 },
  });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useBusinessUnitForPurchasableItems, { wrapper });
  const getUnitId = () => result.current[0]?.id;
  expect(getUnitId()).toBe(1);
  // The cart arrives after the first render, so the hook has not taken note of it until the next
  // switch of facility.
  act(() => store.dispatch(GET_CART_DETAILS.succeeded({ id: 12, businessUnit: { id: 2 } } as Order)));
  return {
    getUnitId,
    // Reads `result.current` on each call to get the function from the latest render.
    selectUnit: (unit?: (typeof units)[number]) => act(() => result.current[1](unit ?? null)),
    switchFacility: (unitId: number) => act(() => store.dispatch(selectBusinessUnit(unitId))),
    closeCart: () => act(() => store.dispatch(resetCart())),
  };
};

it("selects the cart's facility when the member switches facility, until they select another one", () => {
  const { getUnitId, selectUnit, switchFacility } = renderWithCart();
  // Filling the cart alone must not change the choice.
  expect(getUnitId()).toBe(1);
  switchFacility(3);
  expect(getUnitId()).toBe(2);
  selectUnit(units[0]);
  expect(getUnitId()).toBe(1);
});

it("still shows the same facility's offers when the member first switches facility after closing the cart", () => {
  const { getUnitId, switchFacility, closeCart } = renderWithCart();
  // Needed so that the hook remembers the cart. Otherwise it couldn't tell at the next switch that
  // the cart was closed.
  switchFacility(3);
  closeCart();
  // This switch only registers that the cart is gone, so facility 2 stays. The one after it
  // follows the member to facility 3.
  switchFacility(1);
  expect(getUnitId()).toBe(2);
  switchFacility(3);
  expect(getUnitId()).toBe(3);
});
