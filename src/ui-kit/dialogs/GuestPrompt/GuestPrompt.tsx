import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { MGuestLoginModal } from '../MGuestLoginModal/MGuestLoginModal';

type Texts = Pick<ComponentProps<typeof MGuestLoginModal>, 'title' | 'titleFontType' | 'description'>;
type Props = Texts & { isOpen: boolean; onClose: () => void };

/** Stops a guest at what only members can do, and shows the ways on. */
export function GuestPrompt({ isOpen, onClose, ...texts }: Props) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  const leave = (goOn: () => void) => () => {
    onClose();
    goOn();
  };
  return (
    <MGuestLoginModal
      isOpenModal={isOpen}
      title="guestUserLoginModalTitle"
      description="joinUsOrLogin"
      {...texts}
      onPressJoinUs={leave(() => navigate('Subscription'))}
      onPressLogin={() => dispatch(updateGuestUserAction(false))}
      onPressCreateUser={leave(() => navigate('CreateAccount'))}
      onPressCancel={leave(returnHome)}
    />
  );
}
