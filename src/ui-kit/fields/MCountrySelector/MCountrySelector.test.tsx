/*
 * Drives the field through its accessibility labels and roles, once along the whole path from
 * opening to selecting, and once while it is disabled.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MCountrySelector } from './MCountrySelector';

it('selects a country that the member has found by its name', () => {
  const onSelect = jest.fn();
  renderWithStore(<MCountrySelector label="Mobile phone" isCallingCode onSelect={onSelect} />);
  // No calling code is passed, so the label ends with the default one.
  fireEvent.press(screen.getByLabelText('Mobile phone +94'));
  fireEvent.changeText(screen.getByLabelText('Search by country name'), 'denm');
  // `getByRole` throws if several rows match, so this also checks that "denm" leaves a single
  // country.
  fireEvent.press(screen.getByRole('menuitem'));
  expect(onSelect).toHaveBeenCalledWith({ code: 'DK', region: 'Denmark', callingCode: '+45' });
});

it('does not open the list of countries when the field is disabled', () => {
  renderWithStore(<MCountrySelector label="Country" countryCode="SE" disabled />);
  fireEvent.press(screen.getByLabelText('Country Sweden'));
  // `queryByLabelText` returns null for a missing element, where `getByLabelText` would throw.
  expect(screen.queryByLabelText('Search by country name')).toBeNull();
});
