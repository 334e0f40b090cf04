/*
 * Shows one or two titled blocks of rich text in a scrollable dialog, with an optional pair of
 * answer buttons below them. The component holds no state: the parent decides through isVisible
 * whether the dialog is open, and each press goes straight to one of its callbacks. Neither answer
 * button calls onBackdropPress, so the parent has to close the dialog itself after an answer.
 * ConsentText draws both blocks, which keeps the consent and the message alike in layout.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { getTestID } from '@/ui-kit/util/a11y';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import { DialogButton } from '../DialogFrame/DialogButton';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogLogo } from '../DialogFrame/DialogLogo';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type RichText = { title?: string; body?: string };

type Props = {
  isVisible: boolean;
  title?: string;
  /**
   * Shown above the message. Without it, the dialog starts with the message right after the logo.
   */
  consentData?: RichText;
  /** Only the first message is shown. */
  messageData?: RichText[];
  /** Hides both buttons. They are also hidden if either of their callbacks is missing. */
  disabled?: boolean;
  onPressAgree?: () => void;
  onPressDonTAgree?: () => void;
  /** Called with false by the close button, Escape and the back key. A press on the backdrop does nothing. */
  onBackdropPress: (isVisible: boolean) => void;
};

/** The full text of a consent or of terms. If the caller wants an answer, there are buttons to agree or decline. */
export function MConsentModal({
  isVisible,
  title,
  consentData,
  messageData,
  disabled = false,
  onPressAgree,
  onPressDonTAgree,
  onBackdropPress,
}: Props) {
  const { t } = useTranslation();
  // An empty title falls back to the translated text too, because || treats '' like undefined. The
  // same heading is the visible title and the dialog's accessibility label.
  const heading = title || t('personalData:consentUppercase');
  return (
    <DialogFrame
      accessibilityLabel={heading}
      closeButtonTestID={getTestID('consent_modal_close_button')}
      dialogTestID={getTestID('consent_modal')}
      isOpen={isVisible}
      onRequestClose={() => onBackdropPress(false)}
      panelStyle={styles.panel}
      testID={getTestID('consent_modal_view')}
      panelWidth={getResponsiveSize(265, 344, 344)}
    >
      <ScrollView
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.texts}
        tabIndex={0}
      >
        <DialogTitle numberOfLines={2} testID={getTestID('consent_modal_header')} title={heading} />
        <DialogLogo />
        {consentData ? <ConsentText {...consentData} testID={getTestID('consent_modal_title')} /> : null}
        {messageData ? <ConsentText {...messageData[0]} testID={getTestID('consent_modal_messageDate_title')} /> : null}
      </ScrollView>
      {onPressAgree && onPressDonTAgree && !disabled ? (
        <>
          <DialogButton
            variant="contained"
            title={t('profilePage:iAgree')}
            onPress={onPressAgree}
            testID={getTestID('consent_modal_agree_button')}
          />
          <DialogButton
            variant="outlined"
            title={t('profilePage:iDonTAgree')}
            onPress={onPressDonTAgree}
            testID={getTestID('consent_modal_not_agree_button')}
          />
        </>
      ) : null}
    </DialogFrame>
  );
}

/**
 * One block of text: a plain title, announced as a header, above a body that is rendered as HTML.
 * The testID goes on the title, not on the block.
 */
function ConsentText({ title, body, testID }: RichText & { testID: string }) {
  return (
    <View style={styles.text}>
      <DialogText accessibilityRole="header" type="primarySmBoldUpper" testID={testID} textAlign="left" title={title} />
      <MHtmlRenderComponent content={body} />
    </View>
  );
}

/**
 * The panel has a fixed height, and flex: 1 gives the scroll area what the buttons leave over.
 * Long texts therefore scroll while the buttons, which are outside the ScrollView, stay in view.
 */
const styles = StyleSheet.create({
  panel: { height: 566 },
  texts: { flex: 1, marginBottom: 10, width: '100%' },
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 10 },
  text: { gap: 10, width: '100%' },
});
