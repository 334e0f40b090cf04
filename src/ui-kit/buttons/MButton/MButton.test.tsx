/*
 * Renders one disabled button and checks its role, state, default test ID and hint, and that a
 * press is ignored.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MButton } from './MButton';

it('tells screen readers that a disabled button is disabled, and ignores presses on it', () => {
  const onPress = jest.fn();
  renderWithStore(<MButton title="BOOK NOW" disabled onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'BOOK NOW', disabled: true });
  // No `accessibilityHint` is given, so the hint is the state text alone.
  expect(button.props).toMatchObject({
    testID: 'test:id/BOOK_NOW_button',
    accessibilityHint: 'This button is disabled to click',
  });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
});
