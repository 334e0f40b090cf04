/*
 * Shows a dialog with a heading, a text and one or two buttons, with translated default texts for
 * whatever the caller leaves out. It keeps no state of its own: the caller owns `isOpenModal` and
 * has to set it to false when `onCloseModal` runs. That happens on a close request from the frame
 * and, by default, after a button press.
 */
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal: boolean;
  onCloseModal: () => void;
  title?: string;
  description?: string;
  positiveButtonLabel?: string;
  onPressPositiveButton?: () => void;
  negativeButtonLabel?: string;
  onPressNegativeButton?: () => void;
  /**
   * True by default, so a caller who passes only a negative label or handler gets no second
   * button. Pass false as well.
   */
  hideNegativeButton?: boolean;
  /** Whether both buttons also call `onCloseModal`. */
  invokeCloseOnButtonPress?: boolean;
  hideOnNoInternet?: boolean;
};

export function MPaymentSucceededModal({
  isOpenModal,
  onCloseModal,
  title,
  description,
  positiveButtonLabel,
  onPressPositiveButton,
  negativeButtonLabel,
  onPressNegativeButton,
  hideNegativeButton = true,
  invokeCloseOnButtonPress = true,
  hideOnNoInternet = true,
}: Props) {
  const { t } = useTranslation();
  // Runs the button's own callback first and closes afterwards, so if the callback throws, the
  // dialog isn't closed. Without a callback, the button just closes the dialog.
  const createPressHandler = (onPress?: () => void) => () => {
    onPress?.();
    if (invokeCloseOnButtonPress) onCloseModal();
  };
  // `||` instead of `??`, so that an empty title also gets the default.
  const heading = title || t('subscription:paymentSucceeded');
  return (
    <DialogFrame
      accessibilityLabel={heading}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onCloseModal}
      testID="payment succeeded modal"
      panelWidth={getResponsiveSize(277, 356, 356)}
    >
      <DialogTitle title={heading} />
      <DialogText
        type="secondaryLgRegular"
        style={{ padding: 20 }}
        title={description || t('subscription:thankYouForYourPurchase')}
      />
      <DialogButton
        variant="contained"
        title={positiveButtonLabel || t('subscription:viewReceipt')}
        onPress={createPressHandler(onPressPositiveButton)}
        testID={getTestID('view_receipt_button')}
      />
      {hideNegativeButton ? null : (
        <DialogButton
          variant="outlined"
          title={negativeButtonLabel || t('subscription:cancel')}
          onPress={createPressHandler(onPressNegativeButton)}
        />
      )}
    </DialogFrame>
  );
}
