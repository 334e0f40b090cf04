/*
 * Checks with two modals and fake timers that a dialog waits until another one has finished
 * closing. The hook keeps the closing dialogs in module state, which outlives a test, so each test
 * has to end with its timers run out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { useDialogTurn } from './useDialogTurn';

// Jest hoists this above the imports, so the hook already sees true when it loads. With false, no
// dialog would wait.
jest.mock('@/platform/dialogTurns', () => ({ dialogsTakeTurns: true }));

function Dialog({ name, shouldOpen }: { name: string; shouldOpen: boolean }) {
  const { isOpen, onDismiss } = useDialogTurn(shouldOpen);
  return (
    <Modal onDismiss={onDismiss} testID={name} visible={isOpen}>
      <Text>{name}</Text>
    </Modal>
  );
}
/** The "choose" dialog opens first, and the "added" dialog follows. */
const createDialogs = (isChooseOpen: boolean, isAddedOpen: boolean) => (
  <>
    <Dialog name="added" shouldOpen={isAddedOpen} />
    <Dialog name="choose" shouldOpen={isChooseOpen} />
  </>
);
/**
 * Relies on a `Modal` that isn't visible not rendering its children.
 */
const isOpen = (name: string) => screen.queryByText(name) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runAllTimers(); // otherwise a dialog that is still closing would delay the dialogs of the next test
  jest.useRealTimers();
});

it.each([
  {
    event: 'the previous one has closed',
    // Index 1 is "choose", because "added" is rendered before it.
    finishClosing: () => fireEvent(screen.UNSAFE_getAllByType(Modal)[1], 'dismiss'),
  },
  { event: 'a second has passed', finishClosing: () => jest.advanceTimersByTime(1000) },
])('delays the next dialog until $event', ({ finishClosing }) => {
  render(createDialogs(true, false));
  screen.rerender(createDialogs(false, true));
  expect(isOpen('added')).toBe(false);
  act(finishClosing);
  expect(isOpen('added')).toBe(true);
});

// The first dialog keeps its turn, so nothing is closing and no timer has to run.
it('does not delay a second dialog if the first one stays open', () => {
  render(createDialogs(true, false));
  screen.rerender(createDialogs(true, true));
  expect([isOpen('choose'), isOpen('added')]).toEqual([true, true]);
});

// The last rerender ends the wait, so the end of the first dialog's closing no longer opens the
// second.
it('does not open a delayed dialog that has been closed in the meantime', () => {
  render(createDialogs(true, false));
  screen.rerender(createDialogs(false, true));
  screen.rerender(createDialogs(false, false));
  act(() => jest.advanceTimersByTime(1000));
  expect(isOpen('added')).toBe(false);
});
