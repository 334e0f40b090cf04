import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { useTurn } from './useDialogTurn';

jest.mock('@/platform/dialogTurns', () => ({ dialogsTakeTurns: true }));

function Dialog({ name, isWanted }: { name: string; isWanted: boolean }) {
  const { isOpen, onDismiss } = useTurn(isWanted);
  return (
    <Modal onDismiss={onDismiss} testID={name} visible={isOpen}>
      <Text>{name}</Text>
    </Modal>
  );
}
/** "choose" is the first dialog, "added" follows it. */
const show = (choose: boolean, added: boolean) => (
  <>
    <Dialog name="added" isWanted={added} />
    <Dialog name="choose" isWanted={choose} />
  </>
);
const isOpen = (name: string) => screen.queryByText(name) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runAllTimers(); // nobody leaves into the next test
  jest.useRealTimers();
});

it.each([
  { end: 'it has gone', leave: () => fireEvent(screen.UNSAFE_getAllByType(Modal)[1], 'dismiss') },
  { end: 'a second has passed', leave: () => jest.advanceTimersByTime(1000) },
])('waits while another dialog leaves, until $end', ({ leave }) => {
  render(show(true, false));
  screen.rerender(show(false, true));
  expect(isOpen('added')).toBe(false);
  act(leave);
  expect(isOpen('added')).toBe(true);
});

it('opens above a dialog that stays', () => {
  render(show(true, false));
  screen.rerender(show(true, true));
  expect([isOpen('choose'), isOpen('added')]).toEqual([true, true]);
});

it('is not shown after its wait when nobody wants it any more', () => {
  render(show(true, false));
  screen.rerender(show(false, true));
  screen.rerender(show(false, false));
  act(() => jest.advanceTimersByTime(1000));
  expect(isOpen('added')).toBe(false);
});
