import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { MGuestLoginModal } from '../MGuestLoginModal/MGuestLoginModal';

type Texts = Pick<ComponentProps<typeof MGuestLoginModal>, 'title' | 'titleFontType' | 'description'>;
type Props = Texts & { isOpen: boolean; onClose: () => void };

/** Tells a guest that a feature is for members only, and offers to join, log in or create an account. A guest who
 * cancels returns to the home page. */
export function GuestPrompt({ isOpen, onClose, ...texts }: Props) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const closeThen = (nextStep: () => void) => () => {
    onClose();
    nextStep();
  };
  return (
    <MGuestLoginModal
      isOpenModal={isOpen}
      title="guestUserLoginModalTitle"
      description="joinUsOrLogin"
      {...texts}
      onPressJoinUs={closeThen(() => navigate('Subscription'))}
      // Opens the login page, because the user is no longer a guest. `MGuestLoginModal` then also calls
      // `onPressCancel`, which closes the dialog and returns to the home page.
      onPressLogin={() => dispatch(updateGuestUserAction(false))}
      onPressCreateUser={closeThen(() => navigate('CreateAccount'))}
      onPressCancel={closeThen(returnHome)}
    />
  );
}
