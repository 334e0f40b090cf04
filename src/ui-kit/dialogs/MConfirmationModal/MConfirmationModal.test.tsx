/*
 * Checks which callback each control of `MConfirmationModal` calls, and whether the dialog is
 * hidden while offline. Each case renders the dialog with `isOpenModal` set and then looks for its
 * buttons or texts on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MConfirmationModal } from './MConfirmationModal';

const pressButton = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The back key has no element to press, so this calls the `onRequestClose` handler of the `Modal`
 * directly.
 */
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

it.each([
  { control: 'the YES button', pressControl: pressButton('YES'), callback: 'onConfirm' },
  { control: 'the NO button', pressControl: pressButton('NO'), callback: 'onCancel' },
  { control: 'the close button', pressControl: pressButton('Close'), callback: 'onRequestClose' },
  { control: 'the back key', pressControl: pressBackKey, callback: 'onRequestClose' },
])('calls $callback and keeps the dialog open when $control is pressed', ({ pressControl, callback }) => {
  // One list for all callbacks, so that the test also fails if a second callback is called or the
  // right one is called twice.
  const calls: string[] = [];
  const recordCall = (name: string) => () => calls.push(name);
  renderWithStore(
    <MConfirmationModal
      isOpenModal
      onConfirm={recordCall('onConfirm')}
      onCancel={recordCall('onCancel')}
      onRequestClose={recordCall('onRequestClose')}
    />,
  );
  pressControl();
  expect(calls).toEqual([callback]);
  // The default description is still there, because the callbacks here don't change `isOpenModal`.
  expect(screen.getByText('Are you sure you want to Logout')).toBeTruthy();
});

it.each([
  { isOrIsNot: 'is not', hideOnNoInternet: true, isVisible: false },
  { isOrIsNot: 'is', hideOnNoInternet: false, isVisible: true },
])(
  'the dialog $isOrIsNot visible while offline if hideOnNoInternet is $hideOnNoInternet',
  ({ hideOnNoInternet, isVisible }) => {
    renderWithStore(
      <NoInternetContext value>
        <MConfirmationModal isOpenModal hideOnNoInternet={hideOnNoInternet} />
      </NoInternetContext>,
    );
    // `queryByText` returns null for a missing text, where `getByText` would throw and fail the
    // hidden case. "Confirm" is the default title.
    expect(screen.queryByText('Confirm') !== null).toBe(isVisible);
  },
);
