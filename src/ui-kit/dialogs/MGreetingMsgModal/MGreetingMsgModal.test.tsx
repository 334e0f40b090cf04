import { fireEvent, screen } from '@testing-library/react-native';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MGreetingMsgModal } from './MGreetingMsgModal';

const greet = jest.fn();
const proceed = jest.fn();
const press = (name: string) => fireEvent.press(screen.getByTestId(`test:id/${name}`));

beforeEach(() => {
  jest.clearAllMocks();
  renderPiece(
    <MGreetingMsgModal
      openGreetingMsgModal
      characterLimit={50}
      setOpenGreetingMsgModal={jest.fn()}
      setGreetingsMsg={greet}
      onPressBackGreetingsModal={jest.fn()}
      setProceedStatus={proceed}
    />,
  );
  fireEvent.changeText(screen.getByTestId('test:id/greeting_modal_textarea_input'), 'Happy birthday');
});

it('counts what is left, and hands the greeting on before the value card goes into the cart', () => {
  expect(screen.getByText('36 characters remaining')).toBeTruthy();
  proceed.mockImplementation(() => expect(greet).toHaveBeenCalledWith('Happy birthday'));
  press('done_button');
  expect(proceed).toHaveBeenCalledWith(true);
});

it('clears the stored greeting when it is closed, but not on the way back', () => {
  press('back_button');
  expect(greet).not.toHaveBeenCalled();
  press('modal_close_button');
  expect(greet).toHaveBeenCalledWith('');
});
