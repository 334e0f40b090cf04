import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MCountrySelector } from './MCountrySelector';

it('searches a country by its name and reports the one that is pressed', () => {
  const onSelect = jest.fn();
  renderPiece(<MCountrySelector label="Mobile phone" isCallingCode onSelect={onSelect} />);
  fireEvent.press(screen.getByLabelText('Mobile phone +94'));
  fireEvent.changeText(screen.getByLabelText('Search by country name'), 'denm');
  fireEvent.press(screen.getByRole('menuitem'));
  expect(onSelect).toHaveBeenCalledWith({ code: 'DK', region: 'Denmark', callingCode: '+45' });
});

it('stays closed while it is disabled', () => {
  renderPiece(<MCountrySelector label="Country" countryCode="SE" disabled />);
  fireEvent.press(screen.getByLabelText('Country Sweden'));
  expect(screen.queryByLabelText('Search by country name')).toBeNull();
});
