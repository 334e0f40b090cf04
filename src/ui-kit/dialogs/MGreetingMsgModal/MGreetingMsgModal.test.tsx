/*
 * Checks the greeting dialog's character counter and when it saves or clears the text. Each test
 * starts with an open dialog into which "Happy birthday" has been typed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MGreetingMsgModal } from './MGreetingMsgModal';

const setGreetingsMsg = jest.fn();
const setProceedStatus = jest.fn();
const pressButton = (name: string) => fireEvent.press(screen.getByTestId(`test:id/${name}`));

beforeEach(() => {
  // Empties the recorded calls but keeps mock implementations.
  jest.clearAllMocks();
  renderWithStore(
    <MGreetingMsgModal
      openGreetingMsgModal
      characterLimit={50}
      setOpenGreetingMsgModal={jest.fn()}
      setGreetingsMsg={setGreetingsMsg}
      onPressBackGreetingsModal={jest.fn()}
      setProceedStatus={setProceedStatus}
    />,
  );
  fireEvent.changeText(screen.getByTestId('test:id/greeting_modal_textarea_input'), 'Happy birthday');
});

it('shows how many characters remain', () => {
  // The limit is 50 and "Happy birthday" has 14 characters, so 50 - 14 = 36 remain.
  expect(screen.getByText('36 characters remaining')).toBeTruthy();
});

it('saves the greeting before it calls setProceedStatus', () => {
  // The expectation runs at the moment of the call, so the test fails if the order is reversed.
  setProceedStatus.mockImplementation(() => expect(setGreetingsMsg).toHaveBeenCalledWith('Happy birthday'));
  pressButton('done_button');
  expect(setProceedStatus).toHaveBeenCalledWith(true);
});

it('clears the saved greeting when the dialog is closed, but not when Back is pressed', () => {
  pressButton('back_button');
  expect(setGreetingsMsg).not.toHaveBeenCalled();
  // The dialog is still there after Back, because the open flag is fixed and the callbacks are
  // mocks.
  pressButton('modal_close_button');
  expect(setGreetingsMsg).toHaveBeenCalledWith('');
});
