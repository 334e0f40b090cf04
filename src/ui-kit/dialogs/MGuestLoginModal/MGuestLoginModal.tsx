/*
 * Shows a guest a title and a question, followed by two buttons and two links for joining, logging
 * in, creating an account or going back. Each press goes to a callback from the parent, which also
 * decides whether the dialog is open. There is no close button in the corner, so the visible way
 * to dismiss it is the link back to Explore.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { getTestID } from '@/ui-kit/util/a11y';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogText, DialogTitle } from '../DialogFrame/DialogTexts';

type Props = {
  isOpenModal?: boolean;
  /** A translation key from `common`, or text that is already translated. */
  title?: string;
  /** A translation key from `common`, or text that is already translated. The dialog adds a question mark. */
  description?: string;
  titleFontType?: MTextType;
  /**
   * Unlike the Log in button, Join us and Create account call just their own callback. If the
   * dialog should close after them, that callback has to do it.
   */
  onPressJoinUs?: () => void;
  /** The Log in button calls this first, and then `onPressCancel`. */
  onPressLogin?: () => void;
  onPressCreateUser?: () => void;
  /**
   * Called by the link back to Explore, by the frame's close request and, after onPressLogin, by
   * the Log in button. It therefore doesn't always mean that the guest has declined.
   */
  onPressCancel?: () => void;
  hideOnNoInternet?: boolean;
};

/** Asks a guest to join or log in before they use a feature that is for members only. */
export function MGuestLoginModal({
  isOpenModal = false,
  title = 'confirm',
  description = 'areYouWantToLogout',
  titleFontType = 'primarySmBoldUpper',
  onPressJoinUs,
  onPressLogin,
  onPressCreateUser,
  onPressCancel,
  hideOnNoInternet = true,
}: Props) {
  // Makes common the namespace for keys without a prefix, such as "confirm". Keys from elsewhere
  // need theirs, as in "loginPage:login".
  const { t } = useTranslation('common');
  // The second argument is the fallback for an unknown key: "confirm" becomes "Confirm", while
  // finished text comes back unchanged.
  const heading = t(title, title);
  return (
    <DialogFrame
      accessibilityHint={t('accessibility:guestLoginModalHint')}
      accessibilityLabel={heading}
      hasCloseButton={false}
      hideOnNoInternet={hideOnNoInternet}
      isOpen={isOpenModal}
      onRequestClose={onPressCancel}
      panelStyle={styles.panel}
      testID={getTestID('guest_login_modal')}
    >
      <DialogTitle type={titleFontType} testID={getTestID('guest_login_modal_title')} title={heading} />
      <ScrollView style={[styles.description, { maxHeight: 0.3 * getScreenHeight() }]}>
        <DialogText testID={getTestID('guest_login_modal_description')} title={`${t(description, description)}?`} />
      </ScrollView>
      <MButton
        buttonType="large_contained"
        title={t('loginPage:joinUs')}
        accessibilityHint={t('accessibility:joinUsButtonHint')}
        onPress={onPressJoinUs}
        testID={getTestID('guest_login_modal_joinUs_button')}
      />
      <MButton
        buttonType="large_outlined"
        title={t('loginPage:login')}
        accessibilityHint={t('accessibility:guestLoginButtonHint')}
        onPress={() => {
          onPressLogin?.();
          onPressCancel?.();
        }}
        testID={getTestID('guest_login_modal_login_button')}
      />
      <View>
        <TextLink
          variant="belowButtons"
          title={t('loginPage:createAccount')}
          hint={t('accessibility:createAccountButtonHint')}
          onPress={onPressCreateUser}
          testID={getTestID('guest_login_modal_create_account_link')}
        />
        <TextLink
          variant="belowButtons"
          title={t('loginPage:backToExplore')}
          hint={t('accessibility:backExploreButtonHint')}
          onPress={onPressCancel}
          testID={getTestID('guest_login_modal_back_link')}
        />
      </View>
    </DialogFrame>
  );
}

/**
 * The description grows with its text up to 30% of the screen height, for example 240 on a screen
 * 800 high, and scrolls beyond that. This leaves room for the buttons and links under a long text.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, paddingBottom: 10, paddingHorizontal: 20 },
  description: { flexGrow: 0 },
});
