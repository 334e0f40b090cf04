/*
 * Draws the page on which members change their e-mail address and password, and from which they
 * can go on to delete their account. State and rules come from the hook: the fields read their
 * values from its form and report changes back to it, and the policy decides which texts and
 * limits apply. The footer button submits that single form, so e-mail address and password are
 * saved together in one request.
 */
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MPersonalDataPasswordField } from '@/ui-kit/fields/MPersonalDataPasswordField/MPersonalDataPasswordField';
import { MPersonalEmailField } from '@/ui-kit/fields/MPersonalEmailField/MPersonalEmailField';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { DeleteAccountLink } from './DeleteAccountLink';
import { useAccountInfo } from './useAccountInfo';

export function AccountInfo() {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  // The rest object holds what the hook derives from the profile and the settings, such as whether
  // the e-mail address can be changed. This component keeps no state of its own.
  const { form, policy, ...screen } = useAccountInfo();
  // These limits are meant for the new password, not for the current one. The minimum length is
  // passed on in both cases, but the maximum only if policies are enabled: with a maximum of 20
  // the field gets characterLength 20, otherwise undefined.
  const { enablePasswordPolicies, customerPasswordMinimumLength, customerPasswordMaximumLength } = policy;
  /** Says how long the new password will be valid or, if passwords don't expire at this club, how long it must be. */
  const passwordHint = enablePasswordPolicies
    ? t('personalData:strongPasswordMsg', { daysRemaining: policy.customerPasswordLifetimeValue })
    : t('personalData:passwordMsg');
  // The name given to form.field and the one given to createChangeHandler must be the same in each
  // field, or typing in one would change another. If the e-mail address can't be changed, its
  // field isn't drawn, but the form still holds the stored address, so saving a new password sends
  // that address unchanged.
  return (
    <Page
      title={t('common:accountAndSecurity')}
      footer={<MButton buttonType="large_contained" title={t('personalData:update')} onPress={form.submit} />}
      testID={getTestID('mainAccountInfoView')}
    >
      <PageScrollView contentContainerStyle={styles.content} testID={getTestID('account_info_scroll_view')}>
        <View style={styles.section}>
          <SectionTitle title={t(screen.canChangeEmail ? 'personalData:changeEmail' : 'personalData:yourEmail')} />
          <LightText type="secondarySmRegular" numberOfLines={2}>
            {t('personalData:yourEmailAddressIs')}
            <MText type="secondarySmRegular" color={primary[100]} title={screen.storedEmail} />
          </LightText>
          {screen.canChangeEmail ? (
            <MPersonalEmailField
              {...form.field('email')}
              label={t('personalData:enterNewEmail')}
              onChangeT={form.createChangeHandler('email')}
              testID={getTestID('emailTextInput')}
            />
          ) : (
            <LightText type="secondarySmRegular" title={t('personalData:contactYourFacilityToChangeEmail')} />
          )}
        </View>
        <View style={styles.section}>
          <SectionTitle title={t('personalData:changePassword')} />
          <LightText type="secondarySmRegular" title={passwordHint} />
          <MPersonalDataPasswordField
            {...form.field('oldPassword')}
            label={t('personalData:enterCurrentPassword')}
            onChangeT={form.createChangeHandler('oldPassword')}
            testID={getTestID('currentPasswordInputField')}
          />
          <MPersonalDataPasswordField
            {...form.field('password')}
            label={t(enablePasswordPolicies ? 'personalData:enterPassword' : 'personalData:enterNewPassword')}
            autoComplete="new-password"
            onChangeT={form.createChangeHandler('password')}
            enablePasswordPolicies={enablePasswordPolicies}
            customerPasswordMinimumLength={customerPasswordMinimumLength}
            characterLength={enablePasswordPolicies ? customerPasswordMaximumLength : undefined}
            testID={getTestID('newPasswordInputField')}
          />
          <MPersonalDataPasswordField
            {...form.field('confirmPassword')}
            label={t('personalData:confirmPassword')}
            autoComplete="new-password"
            onChangeT={form.createChangeHandler('confirmPassword')}
            testID={getTestID('confirmPasswordInputField')}
          />
        </View>
        {screen.canDeleteAccount ? <DeleteAccountLink onPress={screen.openDeleteAccount} /> : null}
      </PageScrollView>
    </Page>
  );
}

/**
 * The gaps apply only between children, so leaving out the delete link adds no empty space at the
 * end.
 */
const styles = StyleSheet.create({ content: { gap: 40 }, section: { gap: 16 } });
