/*
 * Confirms that something was added to the cart, says how many items the cart now holds, and
 * offers to continue shopping or to view the cart. The sentence depends on two choices, the
 * language and whether the count is exactly 1. The component keeps no state: the parent opens the
 * dialog and receives each press.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { getTestID } from '@/ui-kit/util/a11y';
import { useIsEnglish } from '@/ui-kit/util/useIsEnglish';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  openSuccessModal: boolean;
  /**
   * Called with false when the frame asks to close. The dialog never calls it with true.
   */
  setOpenCardAddedSuccessModal: (isOpen: boolean) => void;
  /**
   * Neither this nor goToCart is followed by setOpenCardAddedSuccessModal(false), so these
   * callbacks must close the dialog themselves if it should go away.
   */
  bookMore: () => void;
  goToCart: () => void;
  /** The number of items in the cart, including the new one. */
  itemCount: number;
};

export function MGroupActivityAddedSuccessModal({
  openSuccessModal,
  setOpenCardAddedSuccessModal,
  bookMore,
  goToCart,
  itemCount,
}: Props) {
  const { t } = useTranslation();
  const title = t('valueCards:successfullyAddedToCart');
  // Only 1 counts as singular. A count of 0 gives "0 products" in English, and a count of 3 in
  // another language picks the key that ends in "ForMoreProduct".
  const isSingular = itemCount === 1;
  // The first text contains the English word "product" or "products" in every language, so it is only used in English.
  const cartText = useIsEnglish()
    ? t('groupActivityDetailsPage:addedGroupActivityToCart', {
        count: itemCount,
        product: isSingular ? 'product' : 'products',
      })
    : t(`eventBookingsPage:eventBookingSuccessModalDescriptionFor${isSingular ? 'One' : 'More'}Product`, {
        numberOfProducts: itemCount,
      });
  return (
    <DialogFrame
      accessibilityLabel={title}
      closeButtonTestID={getTestID('modal_close_button')}
      isOpen={openSuccessModal}
      onRequestClose={() => setOpenCardAddedSuccessModal(false)}
      panelStyle={{ gap: 20, paddingHorizontal: 20 }}
      testID={getTestID('class_added_success_modal')}
    >
      <DialogTitle testID={getTestID('class_added_success_modal_title')} title={title.toUpperCase()} />
      <DialogText type="secondaryLgRegular" title={cartText} />
      <MButton
        buttonType="large_contained"
        title={t('valueCards:continueShopping')}
        onPress={bookMore}
        testID={getTestID('class_added_success_modal_primary_button')}
      />
      <MButton
        buttonType="large_outlined"
        title={t('common:viewCart')}
        onPress={goToCart}
        testID={getTestID('class_added_success_modal_secondary_button')}
      />
    </DialogFrame>
  );
}
