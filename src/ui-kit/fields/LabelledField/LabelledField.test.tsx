/*
 * Tests the common behaviour of labelled fields through the components built on them: when an
 * error appears, how typed text is filtered, and whether leaving the field is reported.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MPersonalEmailField } from '../MPersonalEmailField/MPersonalEmailField';
import { MTextInput } from '../MTextInput/MTextInput';

it('shows an error message after the member has left the field, or immediately in an e-mail field', () => {
  renderWithStore(
    <>
      <MTextInput message="Not left yet" />
      <MTextInput message="Left" touched />
      <MPersonalEmailField message="Invalid email" onChangeT={jest.fn()} />
    </>,
  );
  // Keeps the messages that are on screen, so the expected list also proves that the first one is
  // hidden.
  const shown = ['Not left yet', 'Left', 'Invalid email'].filter((message) => screen.queryByText(message));
  expect(shown).toEqual(['Left', 'Invalid email']);
});

// The hyphen and both spaces disappear. Comparing all calls also proves that the unfiltered text
// isn't reported separately.
it('removes everything except digits if forceNumericValues is set', () => {
  const onChangeText = jest.fn();
  renderWithStore(<MTextInput label="Mobile" forceNumericValues onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Mobile'), '070-123 45 67');
  expect(onChangeText.mock.calls).toEqual([['0701234567']]);
});

it('calls onBlur when the member leaves the field', () => {
  const onBlur = jest.fn();
  renderWithStore(<MTextInput label="Mobile" onBlur={onBlur} />);
  fireEvent(screen.getByLabelText('Mobile'), 'blur', {});
  expect(onBlur).toHaveBeenCalledTimes(1);
});
