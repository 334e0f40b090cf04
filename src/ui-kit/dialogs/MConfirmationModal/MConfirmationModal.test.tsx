import { fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { NoInternetContext } from '@/ui-kit/NoInternetContext';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MConfirmationModal } from './MConfirmationModal';

const press = (name: string) => () => fireEvent.press(screen.getByRole('button', { name }));
const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

it.each([
  { action: 'yes', act: press('YES'), called: 'onConfirm' },
  { action: 'no', act: press('NO'), called: 'onCancel' },
  { action: 'the cross', act: press('Close'), called: 'onRequestClose' },
  { action: 'the back key', act: goBack, called: 'onRequestClose' },
])('answers $action by $called, and stays open', ({ act, called }) => {
  const heard: string[] = [];
  const hear = (name: string) => () => heard.push(name);
  renderPiece(
    <MConfirmationModal
      isOpenModal
      onConfirm={hear('onConfirm')}
      onCancel={hear('onCancel')}
      onRequestClose={hear('onRequestClose')}
    />,
  );
  act();
  expect(heard).toEqual([called]);
  expect(screen.getByText('Are you sure you want to Logout')).toBeTruthy();
});

it.each([
  { hideOnNoInternet: true, isShown: false },
  { hideOnNoInternet: false, isShown: true },
])('shows while the internet is away: $isShown', ({ hideOnNoInternet, isShown }) => {
  renderPiece(
    <NoInternetContext value>
      <MConfirmationModal isOpenModal hideOnNoInternet={hideOnNoInternet} />
    </NoInternetContext>,
  );
  expect(screen.queryByText('Confirm') !== null).toBe(isShown);
});
