import { ScrollView, StyleSheet, type TextStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { getTestID } from '@/ui-kit/util/a11y';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogLogo } from '../DialogFrame/DialogLogo';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type DescriptionProps = {
  /** By default, the dialog asks whether the member wants to log out. */
  description?: string;
  html?: boolean;
  addQuestionMarkToDescription?: boolean;
  descriptionTextType?: MTextType;
  descriptionTextAlign?: TextStyle['textAlign'];
  /** Lets long text take up 60 % of the screen's height instead of 30 %. */
  maxHeight?: boolean;
};

type Props = DescriptionProps & {
  isOpenModal?: boolean;
  title?: string;
  providerLogo?: boolean;
  confirmText?: string;
  cancelText?: string;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** Called by the close button, Escape and the back key. By default, they call `onCancel`. */
  onRequestClose?: () => void;
  confirmDisabled?: boolean;
  cancelDisabled?: boolean;
  hideConfirmButton?: boolean;
  hideCancelButton?: boolean;
  hideOnNoInternet?: boolean;
  testID?: string;
  accessibilityHint?: string;
};

/** A dialog with a question and two buttons, "Yes" and "No" by default. */
export function MConfirmationModal({
  isOpenModal = false,
  title,
  providerLogo = false,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  onRequestClose = onCancel,
  confirmDisabled,
  cancelDisabled,
  hideConfirmButton = false,
  hideCancelButton = false,
  hideOnNoInternet = true,
  testID = getTestID('confirmation_modal'),
  accessibilityHint,
  ...descriptionProps
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const heading = title || t('common:confirm');
  return (
    <DialogFrame
      accessibilityHint={accessibilityHint}
      accessibilityLabel={heading}
      closeButtonTestID={getTestID('confirm_modal_close_button')}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onRequestClose}
      testID={testID}
    >
      {providerLogo && <DialogLogo />}
      <DialogTitle testID={getTestID('confirm_modal_title_text')} title={heading} />
      <Description {...descriptionProps} />
      {!hideConfirmButton && (
        <DialogButton
          variant="contained"
          disabled={confirmDisabled}
          onPress={onConfirm}
          testID={getTestID('confirm_modal_confirm_button')}
          title={confirmText || t('common:yes').toUpperCase()}
        />
      )}
      {!hideCancelButton && (
        <DialogButton
          variant="outlined"
          btnBorderColor={primary[200]}
          disabled={cancelDisabled}
          onPress={onCancel}
          testID={getTestID('confirm_modal_cancel_button')}
          title={cancelText || t('common:no').toUpperCase()}
        />
      )}
    </DialogFrame>
  );
}

/** The text of the dialog. It scrolls if it is higher than 30 % of the screen or, with `maxHeight`, 60 %. */
function Description({
  description,
  html = false,
  addQuestionMarkToDescription = false,
  descriptionTextType = 'secondaryBaseRegular',
  descriptionTextAlign = 'center',
  maxHeight = false,
}: DescriptionProps) {
  const { t } = useTranslation();
  const text = description || t('common:areYouWantToLogout'); // by default, the dialog is about logging out
  return (
    <ScrollView
      contentContainerStyle={[styles.text, html && styles.richText]}
      style={[styles.description, { maxHeight: getScreenHeight() * (maxHeight ? 0.6 : 0.3) }]}
      tabIndex={0} // lets the keyboard scroll the text in a browser
    >
      {html ? (
        <MHtmlRenderComponent content={description} />
      ) : (
        <DialogText
          type={descriptionTextType}
          testID={getTestID('confirm_modal_description_text')}
          textAlign={descriptionTextAlign}
          title={addQuestionMarkToDescription ? `${text}?` : text}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  description: { flexGrow: 0, width: '100%' },
  text: { padding: 20 },
  richText: { paddingTop: 30 },
});
