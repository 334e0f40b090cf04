import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Order } from '@/foundation/models/records';
import { selectBusinessUnit } from '@/foundation/store/businessUnits/actions';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { GET_CART_DETAILS, resetCart } from './store/orders/actions';
import { useBusinessUnitForPurchasableItems } from './useBusinessUnitForPurchasableItems';

const units = [1, 2, 3].map((id) => ({ id }) as NonNullable<typeof initialState.businessUnits.businessUnits>[number]);

it("a switch of facility selects the cart's facility, except the first switch after a cart was closed", () => {
  const store = createReduxStore({
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits: units, currentBusinessUnitId: 1 },
  });
  const select = (unitId: number) => act(() => store.dispatch(selectBusinessUnit(unitId)));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(useBusinessUnitForPurchasableItems, { wrapper });
  const getUnitId = () => result.current[0]?.id;
  expect(getUnitId()).toBe(1);

  act(() => store.dispatch(GET_CART_DETAILS.succeeded({ id: 12, businessUnit: { id: 2 } } as Order)));
  expect(getUnitId()).toBe(1);
  select(3);
  expect(getUnitId()).toBe(2);

  act(() => store.dispatch(resetCart()));
  select(1);
  expect(getUnitId()).toBe(2);
  select(3);
  expect(getUnitId()).toBe(3);

  act(() => result.current[1](units[0] ?? null));
  expect(getUnitId()).toBe(1);
});
