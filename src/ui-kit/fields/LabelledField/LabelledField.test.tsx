import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MPersonalEmailField } from '../MPersonalEmailField/MPersonalEmailField';
import { MTextInput } from '../MTextInput/MTextInput';

it("shows a text field's message once the field was left, an e-mail field's at once", () => {
  renderPiece(
    <>
      <MTextInput message="Not left yet" />
      <MTextInput message="Left" touched />
      <MPersonalEmailField message="Invalid email" onChangeT={jest.fn()} />
    </>,
  );
  const shown = ['Not left yet', 'Left', 'Invalid email'].filter((message) => screen.queryByText(message));
  expect(shown).toEqual(['Left', 'Invalid email']);
});

it('reports the digits alone where a number is asked for, and tells its owner when it is left', () => {
  const onChangeText = jest.fn();
  const onBlur = jest.fn();
  renderPiece(<MTextInput label="Mobile" forceNumericValues onChangeText={onChangeText} onBlur={onBlur} />);
  const input = screen.getByLabelText('Mobile');
  fireEvent.changeText(input, '070-123 45 67');
  fireEvent(input, 'blur', {});
  expect(onChangeText.mock.calls).toEqual([['0701234567']]);
  expect(onBlur).toHaveBeenCalledTimes(1);
});
