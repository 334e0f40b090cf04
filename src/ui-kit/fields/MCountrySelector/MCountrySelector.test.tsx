import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderPiece';
import { MCountrySelector } from './MCountrySelector';

it('searches a country by its name and reports the one that is pressed', () => {
  const onSelect = jest.fn();
  renderPiece(<MCountrySelector isCallingCode onSelect={onSelect} />);
  fireEvent.press(screen.getByLabelText('calling code picker dropdown'));
  fireEvent.changeText(screen.getByLabelText('search by country name'), 'denm');
  fireEvent.press(screen.getByRole('menuitem'));
  expect(onSelect).toHaveBeenCalledWith({ code: 'DK', region: 'Denmark', callingCode: '+45' });
});

it('stays closed while it is disabled', () => {
  renderPiece(<MCountrySelector countryCode="SE" disabled />);
  fireEvent.press(screen.getByLabelText('country picker dropdown'));
  expect(screen.queryByLabelText('search by country name')).toBeNull();
});
