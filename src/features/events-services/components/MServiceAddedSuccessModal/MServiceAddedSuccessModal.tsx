/*
 * Shows a title, a message and two buttons, one to book more and one to go to the cart. It holds
 * no state, and the caller decides whether it is open. When the frame asks to close, the setter
 * gets false, whereas the buttons call nothing but their own callbacks.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';
import { getTestID } from '@/ui-kit/util/a11y';
import { dialogPanelStyle } from '../dialogPanel';

type Props = {
  /**
   * Passed to the frame as it is. Nothing in here changes it directly.
   */
  openSuccessModal: boolean;
  /**
   * Called with false only, so opening the dialog is up to the caller.
   */
  setOpenCardAddedSuccessModal: (isOpen: boolean) => void;
  /**
   * Runs without a call to the setter, so this callback also has to close the dialog if it should
   * disappear.
   */
  bookMore: () => void;
  /**
   * Like bookMore, it runs while the dialog is still open and is responsible for closing it.
   */
  goToCart: () => void;
};

/** The dialog that opens after a service has been added to the cart. */
export function MServiceAddedSuccessModal({
  openSuccessModal,
  setOpenCardAddedSuccessModal,
  bookMore,
  goToCart,
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  return (
    <DialogFrame
      accessibilityHint={t('accessibility:serviceAddedSuccessModalHint')}
      accessibilityLabel={t('accessibility:serviceAddedSuccessModal')}
      isOpen={openSuccessModal}
      onRequestClose={() => setOpenCardAddedSuccessModal(false)}
      panelStyle={dialogPanelStyle}
      testID={getTestID('service_added_success_modal')}
    >
      <DialogTitle
        testID={getTestID('service_added_modal_title')}
        title={t('common:greatWithExclamation').toUpperCase()}
      />
      <DialogText
        type="secondaryLgRegular"
        marginBottom={30}
        testID={getTestID('service_added_modal_description')}
        title={t('common:itemAddedToCart')}
      />
      <MButton
        buttonType="large_contained"
        btnBorderColor={primary[200]}
        title={t('common:bookMore')}
        accessibilityHint={t('accessibility:bookMoreButtonHint')}
        onPress={bookMore}
        testID={getTestID('service_added_modal_book_more_button')}
      />
      <MButton
        buttonType="large_outlined"
        btnBorderColor={primary[200]}
        title={t('common:checkOut')}
        accessibilityHint={t('accessibility:checkoutButtonHint')}
        onPress={goToCart}
        testID={getTestID('service_added_modal_checkout_button')}
      />
    </DialogFrame>
  );
}
