import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MButton } from './MButton';

it('is found by its title, and tells a screen reader whether it can be pressed', () => {
  const onPress = jest.fn();
  renderPiece(<MButton title="BOOK NOW" disabled onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'BOOK NOW', disabled: true });
  expect(button.props).toMatchObject({
    testID: 'test:id/BOOK_NOW_button',
    accessibilityHint: 'This button is disabled to click',
  });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});
