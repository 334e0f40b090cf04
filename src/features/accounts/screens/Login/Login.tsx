/*
 * Lays out the login page: header image, notices, the two fields, and the buttons and links below
 * them. `useLogin` supplies the texts, the state and the actions, so this code decides only what
 * is rendered and when it is disabled. Typed text goes to the setters of the hook, and `logIn`
 * later reads it from there. While a login is running, the two buttons and the links for a new
 * account and for guests are disabled, but the link for a forgotten password stays active.
 */
import { lazy, Suspense, useRef } from 'react';
import { ScrollView, type TextInput, View } from 'react-native';
import { INDIVIDUAL_APP } from '@/foundation/config/settings';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { KeyboardFrame } from '@/platform/keyboardFrame';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { MPasswordField } from '@/ui-kit/fields/MPasswordField/MPasswordField';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MHeaderImage } from '@/ui-kit/pictures/MHeaderImage/MHeaderImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { LoginNotice } from './LoginNotice';
import { useLogin } from './useLogin';

/** Loaded only when it is rendered, because the apps of a single club need neither the button nor its dialog. */
const LazyChangeClubButton = lazy(async () => ({ default: (await import('./ChangeClubButton')).ChangeClubButton }));

/**
 * The club button has an empty fallback, so the form can be used while the button is still
 * loading. A prompt that doesn't allow a reset gets no link, and `LoginNotice` then can't be
 * pressed. The reminder is compared with `null` because 0 is a valid number of days: a check for a
 * truthy value would hide the notice at 0.
 */
export function Login() {
  const { t } = useTranslation();
  const colors = useThemeColors();
  const styles = useStyles();
  // The fields get no value from here. They only report changes, which is why typing doesn't have
  // to re-render this page.
  const screen = useLogin();
  // Lets the submit key of the email field move the focus to the password field, whose own submit
  // key logs in.
  const passwordInput = useRef<TextInput>(null);
  // Spread last into both buttons, so that these props win over the ones before them. They don't
  // cover the submit key of the password field, so `logIn` also checks for itself whether a login
  // is running.
  const disabledProps = getDisabledProps(screen.isBusy);
  // This is `false` while nothing is running. Spreading `false` adds no props, so the links then
  // keep their default colour and stay enabled.
  const disabledLinkProps = screen.isBusy && { color: colors.gray[400], disabled: true };
  return (
    <KeyboardFrame style={styles.page}>
      <MFocusAwareStatusBar />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <MHeaderImage slogan={screen.greeting} image={screen.headerImage} a11yFirstFocusPoint />
        {INDIVIDUAL_APP ? null : (
          <Suspense fallback={null}>
            <LazyChangeClubButton />
          </Suspense>
        )}
        <View style={styles.form}>
          <LightText type="secondaryMdBold" title={t('loginPage:loginPrompt')} />
          {screen.prompt ? (
            <LoginNotice
              tone="failure"
              text={screen.prompt.text}
              link={screen.prompt.canResetPassword ? t('explorePage:resetNow') : undefined}
              onPress={screen.resetPasswordFromPrompt}
            />
          ) : null}
          {screen.passwordReminderDays === null ? null : (
            <LoginNotice
              tone="reminder"
              text={t('explorePage:passwordExpirationNotice', { daysRemaining: screen.passwordReminderDays })}
              link={t('explorePage:changeNow')}
              onPress={screen.resetPassword}
            />
          )}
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
              onSubmitEditing={screen.logIn}
              inputRef={passwordInput}
            />
          </View>
          <TextLink
            variant="belowButtons"
            testID={getTestID('forgot_password_link')}
            title={t('loginPage:forgotPassword')}
            hint={t('accessibility:forgotPasswordButtonHint')}
            color={colors.gray[400]}
            onPress={screen.forgotPassword}
          />
          <View style={styles.buttons}>
            <MButton
              buttonType="large_contained"
              title={t('loginPage:login')}
              onPress={screen.logIn}
              {...disabledProps}
            />
            <MButton
              buttonType="large_outlined"
              title={t('loginPage:joinUs')}
              onPress={screen.joinUs}
              {...disabledProps}
            />
          </View>
          {screen.canCreateAccount ? (
            <TextLink
              variant="belowButtons"
              testID={getTestID('create_account_link')}
              title={t('loginPage:createAccount')}
              onPress={screen.createAccount}
              {...disabledLinkProps}
            />
          ) : null}
          <TextLink
            variant="belowButtons"
            testID={getTestID('guest_user_link')}
            title={t('loginPage:exploreAsGuest')}
            onPress={screen.exploreAsGuest}
            {...disabledLinkProps}
          />
        </View>
      </ScrollView>
    </KeyboardFrame>
  );
}

/**
 * `readableWidth` is spread first, so the padding after it wins if both set one.
 */
const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  content: { paddingBottom: 24 },
  form: { ...readableWidth, padding: 24 },
  fields: { gap: 16, marginTop: 16 },
  buttons: { gap: 16, marginVertical: 8 },
}));
