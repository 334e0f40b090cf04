import { useRef } from 'react';
import { ScrollView, type TextInput, View } from 'react-native';
import { ButtonStates } from '@/foundation/config/enums';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/MButton/MButton';
import { MEmailField } from '@/ui-kit/MEmailField/MEmailField';
import { MPasswordField } from '@/ui-kit/MPasswordField/MPasswordField';
import { MText } from '@/ui-kit/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { LoginLink } from './LoginLink';
import { LoginNotice } from './LoginNotice';
import { useLogin } from './useLogin';

export function Login() {
  const { t } = useTranslation();
  const colors = useThemeColors();
  const styles = useStyles();
  const screen = useLogin();
  const passwordInput = useRef<TextInput>(null);
  const buttonState = screen.isBusy ? ButtonStates.disabled : ButtonStates.enabled;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <MText type="secondaryMdBold" color={colors.gray[100]} title={t('loginPage:loginPrompt')} />
      {screen.prompt ? (
        <LoginNotice
          text={screen.prompt.text}
          link={screen.prompt.canReset ? t('explorePage:resetNow') : undefined}
          onPress={screen.resetPassword}
        />
      ) : null}
      <View style={styles.fields} testID={getTestID('login_view')}>
        <MEmailField
          label={screen.usernameLabel}
          placeholder={screen.usernameLabel}
          onChange={screen.setUsername}
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
        <MPasswordField
          label={t('loginPage:password')}
          showText={t('loginPage:show')}
          hideText={t('loginPage:hide')}
          onChange={screen.setPassword}
          inputRef={passwordInput}
        />
      </View>
      <LoginLink
        name="forgot_password_link"
        title={t('loginPage:forgotPassword')}
        hint={t('accessibility:forgotPasswordButtonHint')}
        color={colors.gray[400]}
        onPress={screen.forgotPassword}
      />
      <MButton
        buttonType="large_contained"
        title={t('loginPage:login')}
        state={buttonState}
        disabled={screen.isBusy}
        onPress={screen.logIn}
        {...a11yButton({ label: t('loginPage:login') })}
      />
      <MButton
        buttonType="large_outlined"
        title={t('loginPage:joinUs')}
        state={buttonState}
        disabled={screen.isBusy}
        onPress={screen.joinUs}
        {...a11yButton({ label: t('loginPage:joinUs') })}
      />
      {screen.isAccountOffered ? (
        <LoginLink name="create_account_link" title={t('loginPage:createAccount')} onPress={screen.createAccount} />
      ) : null}
      <LoginLink name="guest_user_link" title={t('loginPage:exploreAsGuest')} onPress={screen.exploreAsGuest} />
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  content: { gap: 16, padding: 24 },
  fields: { gap: 16 },
}));
