/*
 * Connects an e-mail field and a button to `useResetRequest`, which holds the address and the
 * state of the request. Typing goes to `setEmail`, a press calls `requestResetLink`, and the
 * hook's `error` and `isSending` come back as a message above the field and a spinner below the
 * button. The parent supplies the texts and the navigation.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { PasswordIntro } from '../PasswordIntro/PasswordIntro';
import { useResetRequest } from './useResetRequest';

type Props = Pick<ComponentProps<typeof PasswordIntro>, 'title' | 'text'> & {
  /** The height of the space between the introduction and the field. Errors appear there without moving the field. */
  errorAreaHeight: number;
  /**
   * Only permits the spinner, which also needs a request in progress. Without this prop, sending
   * isn't indicated by a spinner.
   */
  showsProgress?: boolean;
  onPressBack: () => void;
  /**
   * Handed to the hook rather than called here, so this component doesn't decide when the link
   * counts as sent.
   */
  onSent: (email: string) => void;
};

/** The page where members enter their e-mail address to get a link for resetting the password. */
export function ResetRequestForm({ title, text, errorAreaHeight, showsProgress, onPressBack, onSent }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  // The field gets no value from here, only `setEmail` for its changes. An `error` of null means
  // that there is nothing to show, and any other value is displayed as the message.
  const { setEmail, isSending, error, requestResetLink } = useResetRequest(onSent);
  return (
    <EdgeToEdgePage contentContainerStyle={styles.content}>
      <SafeAreaView edges={['top']}>
        <PageHeader isBackContain color="transparent" onPressBack={onPressBack} />
      </SafeAreaView>
      <View style={styles.form}>
        <PasswordIntro icon="lock" title={title} text={text} />
        <View style={[styles.error, { minHeight: errorAreaHeight }]}>
          <MFormErrorMessage isDisplay={error !== null} message={error ?? undefined} />
        </View>
        <MEmailField
          label={t('forgotPasswordPage:enterEmail')}
          onChange={setEmail}
          testID={getTestID('forgot_password_email_input')}
          accessibilityHint={t('accessibility:emailInputFieldHint')}
        />
        <MButton
          buttonType="contained_enabled"
          title={t('common:continue')}
          onPress={requestResetLink}
          style={styles.button}
        />
        {showsProgress && isSending ? <ActivityIndicator size="large" color={primary[200]} /> : null}
      </View>
    </EdgeToEdgePage>
  );
}

/**
 * The 28 of padding above the error count towards `errorAreaHeight`: a height of 80 leaves 52 for
 * the message. As it is a minimum height, a longer message enlarges the area and pushes the field
 * down instead of being cut off.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  form: { ...readableWidth, paddingHorizontal: 24 },
  error: { justifyContent: 'flex-start', paddingTop: 28 },
  button: { marginVertical: 24 },
});
