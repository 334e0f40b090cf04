/*
 * Renders the provider with a real store and moves a fake clock to check how long toasts stay and
 * how repeated texts are merged. `Screen` only hands the hook's function to the test, which calls
 * it from outside the component.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CHANGE_PROVIDER } from '../../store/app/actions';
import { createReduxStore } from '../../store/store';
import { useShowToast } from '../../store/toasts/ToastContext';
import { ToastProvider } from './ToastProvider';

let showToast: ReturnType<typeof useShowToast>;
function Screen() {
  showToast = useShowToast();
  return null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a toast for five seconds, and never shows two toasts with the same text at once', () => {
  const store = createReduxStore();
  render(
    <Provider store={store}>
      <ToastProvider>
        <Screen />
      </ToastProvider>
    </Provider>,
  );
  const show = (...texts: string[]) =>
    act(() => {
      for (const text of texts) showToast(text, 'error');
    });
  const countShown = () => [screen.queryAllByText('Offline').length, screen.queryAllByText('Full').length];

  show('Offline', 'Offline', 'Full');
  expect(countShown()).toEqual([1, 1]);
  act(() => jest.advanceTimersByTime(4000));
  act(() => store.dispatch(CHANGE_PROVIDER())); // clears the toasts in the store, but not on the screen
  // Replaces the visible toast at 4 seconds, so 'Offline' now stays until second 9, while 'Full'
  // still ends at second 5.
  show('Offline');
  expect(countShown()).toEqual([1, 1]);
  act(() => jest.advanceTimersByTime(1000));
  expect(countShown()).toEqual([1, 0]);
  act(() => jest.advanceTimersByTime(4000));
  expect(countShown()).toEqual([0, 0]);
  // The text may appear again once its toast has gone.
  show('Offline');
  expect(countShown()).toEqual([1, 0]);
});
