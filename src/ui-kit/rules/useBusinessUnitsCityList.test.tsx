/*
 * Renders the hook with a store that contains one facility per listed city, and compares the whole
 * list, including its order.
 */
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { BusinessUnit } from '@/foundation/models/records';
import { initialState } from '@/foundation/store/rootReducer';
import { createReduxStore } from '@/foundation/store/store';
import { useBusinessUnitsCityList } from './useBusinessUnitsCityList';

// The empty city and the second Malmö disappear, so four facilities give two cities after "ALL".
// Without facilities there is no list at all, not even "ALL".
it.each([
  { facilityCities: ['Malmö', 'Umeå', '', 'Malmö'], cities: ['ALL', 'Malmö', 'Umeå'] },
  { facilityCities: [undefined], cities: ['ALL'] },
  { facilityCities: [], cities: undefined },
])('offers the cities $cities for facilities in $facilityCities', ({ facilityCities, cities }) => {
  // Undefined stands for a facility without an address, and '' for an address without a city.
  const businessUnits = facilityCities.map(
    (city) => ({ address: city === undefined ? city : { city } }) as BusinessUnit,
  );
  const store = createReduxStore({
    ...initialState,
    businessUnits: { ...initialState.businessUnits, businessUnits },
  });
  const { result } = renderHook(useBusinessUnitsCityList, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toEqual(cities);
});
