/*
 * Asks a guest to join, log in or create an account, and leads to the page for the chosen answer.
 * The parent owns the open state and changes it in `onClose`.
 */
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { updateGuestUserAction } from '@/foundation/store/app/actions';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MGuestLoginModal } from '@/ui-kit/dialogs/MGuestLoginModal/MGuestLoginModal';

/** For a guest who wants something that needs a member's consent. */
export function GuestDialog({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const returnHome = useReturnHome();
  // Builds a press handler that closes the dialog before it navigates, so that the parent's state
  // no longer says open when the next page appears. Login isn't wrapped, because it changes the
  // guest state in the store instead of navigating.
  const closeAnd = (goOn: () => void) => () => {
    onClose();
    goOn();
  };
  return (
    <MGuestLoginModal
      isOpenModal={isOpen}
      title={t('common:createAccount').toUpperCase()}
      titleFontType="primaryLgBold"
      description={t('services:loginToPurchase')}
      onPressJoinUs={closeAnd(() => navigate('Subscription'))}
      onPressLogin={() => dispatch(updateGuestUserAction(false))}
      onPressCreateUser={closeAnd(() => navigate('CreateAccount'))}
      onPressCancel={closeAnd(returnHome)}
    />
  );
}
