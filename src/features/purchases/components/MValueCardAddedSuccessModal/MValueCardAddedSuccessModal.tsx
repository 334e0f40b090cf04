/*
 * Tells the buyer that the cart has been filled and offers two ways on: to the cart or back to
 * shopping. The parent owns the open state, so pressing a button only calls a callback and the
 * dialog stays until `isOpen` becomes false.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { DialogFrame } from '@/ui-kit/dialogs/DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '@/ui-kit/dialogs/DialogFrame/DialogTexts';
import { getTestID } from '@/ui-kit/util/a11y';

/**
 * `onClose` serves the close request of the frame as well as the button for further shopping.
 * `goToCart` is called alone, so it has to close the dialog itself.
 */
type Props = { isOpen: boolean; onClose: () => void; goToCart: () => void; itemsCount: number };

/** Confirms that a value card is in the cart. `itemsCount` is the number of all items there. */
export function MValueCardAddedSuccessModal({ isOpen, onClose, goToCart, itemsCount }: Props) {
  const { t } = useTranslation();
  const title = t('valueCards:successfullyAddedToCart');
  return (
    <DialogFrame
      accessibilityLabel={title}
      closeButtonTestID={getTestID('success_modal_close_button')}
      isOpen={isOpen}
      onRequestClose={onClose}
      panelStyle={{ gap: 20, paddingHorizontal: 20 }}
    >
      <DialogTitle testID={getTestID('success_modal_header')} title={title.toUpperCase()} />
      <DialogText title={t('valueCards:addedToCartSuccessMsg', { itemsCount })} />
      <MButton
        buttonType="large_contained"
        onPress={goToCart}
        testID={getTestID('view_cart_button')}
        title={t('common:viewCart')}
      />
      <MButton
        buttonType="large_outlined"
        onPress={onClose}
        testID={getTestID('continue_shopping_button')}
        title={t('valueCards:continueShopping')}
      />
    </DialogFrame>
  );
}
