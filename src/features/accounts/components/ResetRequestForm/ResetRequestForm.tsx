import type { ComponentProps } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { CoverPage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MFormErrorMessage } from '@/ui-kit/text/MFormErrorMessage/MFormErrorMessage';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/readableWidth';
import { PasswordIntro } from '../PasswordIntro/PasswordIntro';
import { useResetRequest } from './useResetRequest';

type Props = Pick<ComponentProps<typeof PasswordIntro>, 'title' | 'text'> & {
  /** Between the introduction and the field. An error shows in it, so that the field stays where it is. */
  roomForError: number;
  showsProgress?: boolean;
  onPressBack: () => void;
  onSent: (email: string) => void;
};

export function ResetRequestForm({ title, text, roomForError, showsProgress, onPressBack, onSent }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const { setEmail, isSending, error, request } = useResetRequest(onSent);
  return (
    <CoverPage contentContainerStyle={styles.content}>
      <SafeAreaView edges={['top']}>
        <PageHeader isBackContain color="transparent" onPressBack={onPressBack} />
      </SafeAreaView>
      <View style={styles.form}>
        <PasswordIntro icon="lock" title={title} text={text} />
        <View style={[styles.error, { minHeight: roomForError }]}>
          <MFormErrorMessage isDisplay={error !== null} message={error ?? undefined} />
        </View>
        <MEmailField
          label={t('forgotPasswordPage:enterEmail')}
          onChange={setEmail}
          testID={getTestID('forgot_password_email_input')}
          accessibilityHint={t('accessibility:emailInputFieldHint')}
        />
        <MButton buttonType="contained_enabled" title={t('common:continue')} onPress={request} style={styles.button} />
        {showsProgress && isSending ? <ActivityIndicator size="large" color={primary[200]} /> : null}
      </View>
    </CoverPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  form: { ...column, paddingHorizontal: 24 },
  error: { justifyContent: 'flex-start', paddingTop: 28 },
  button: { marginVertical: 24 },
});
