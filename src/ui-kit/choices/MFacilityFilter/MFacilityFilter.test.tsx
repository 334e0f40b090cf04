/*
 * Runs the facility filter inside a small parent that keeps the selected facility, as a real
 * screen has to. The tests read the texts of the two dropdowns to see the outcome of a
 * preselection or a press, and read the store to see the error messages. Each region has exactly
 * one facility, so choosing a region also settles the facility.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { BusinessUnit, Order } from '@/foundation/models/records';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MFacilityFilter } from './MFacilityFilter';

/**
 * The region's id is the length of its name, so "North" and "South" both get 5. The tests tell the
 * regions apart by name.
 */
const facility = (id: number, name: string, region: string): BusinessUnit => ({
  id,
  name,
  region: { id: region.length, name: region },
  address: { street: '', postalCode: '', city: '' },
  location: 'SE',
  company: { id: 1, name: '' },
  settings: {},
});
const apple = facility(1, 'Apple Yard', 'North');
const harbour = facility(2, 'Harbour', 'South');

/** Passes new arrays and objects to the filter on every render. */
function Filter({ cart }: { cart?: Order }) {
  // Starts empty, so a facility that shows up without a press comes from the preselection.
  const [chosen, setChosen] = useState<FacilityChoice | null>(null);
  return (
    <MFacilityFilter
      regions={['ALL', 'North', 'South']}
      businessUnits={[apple, harbour]}
      currentBusinessUnit={{ ...apple }}
      selectedFacility={chosen}
      setSelectedFacility={setChosen}
      considerOnGoingOrder
      orderDetails={cart}
    />
  );
}

/**
 * Both dropdowns give their text the same test ID, so the result lists the region first and the
 * facility second, in the order in which they are rendered.
 */
const getDropdownTexts = () => screen.getAllByTestId('test:id/selected_option_text').map(({ props }) => props.children);

// The copy of `apple` is a new object on every render. Only its id may trigger the preselection:
// if the object did, each selection would cause a render that selects again.
it('preselects the current facility and its region', () => {
  renderWithStore(<Filter />);
  expect(getDropdownTexts()).toEqual(['North', 'Apple Yard']);
});

// "North" is preselected here, so "South" appears only in the drawer and `getByText` finds a
// single match.
it('selects the only facility of a region when the member selects the region', () => {
  renderWithStore(<Filter />);
  fireEvent.press(screen.getByTestId('test:id/region_dropdown'));
  fireEvent.press(screen.getByText('South'));
  expect(getDropdownTexts()).toEqual(['South', 'Harbour']);
});

// A single value card is enough for the cart to count as not empty.
it('shows an error instead of the regions and facilities while the cart has items', () => {
  const item = { id: 1, product: { id: 5, name: 'Ten visits' }, quantity: 1, price: { amount: 100, currency: 'SEK' } };
  const cart: Partial<Order> = { valueCardItems: [{ ...item, validUntil: '2027-12-31' }] };
  const { store } = renderWithStore(<Filter cart={cart as Order} />);
  fireEvent.press(screen.getByTestId('test:id/region_dropdown'));
  fireEvent.press(screen.getByTestId('test:id/facility_dropdown'));
  expect(screen.queryByText('Harbour')).toBeNull();
  // One message for each press, in the order of the presses, with its own text for the region and
  // the facility.
  expect(store.getState().toasts.toastMessages).toEqual([
    'Unable to change the region when you have an ongoing order!',
    'Unable to change the facility when you have an ongoing order!',
  ]);
});
