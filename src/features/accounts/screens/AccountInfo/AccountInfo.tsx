import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MPersonalDataPasswordField } from '@/ui-kit/fields/MPersonalDataPasswordField/MPersonalDataPasswordField';
import { MPersonalEmailField } from '@/ui-kit/fields/MPersonalEmailField/MPersonalEmailField';
import { FormScrollView } from '@/ui-kit/pages/FormScrollView/FormScrollView';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '../../column';
import { SectionTitle } from '../../components/SectionTitle/SectionTitle';
import { DeleteAccountLink } from './DeleteAccountLink';
import { useAccountInfo } from './useAccountInfo';

export function AccountInfo() {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const styles = useStyles();
  const { form, policy, ...screen } = useAccountInfo();
  const { enablePasswordPolicies, customerPasswordMinimumLength, customerPasswordMaximumLength } = policy;
  /** Speaks of the password that is about to be chosen: that of today has its reminder on the Explore page. */
  const passwordHint = enablePasswordPolicies
    ? t('personalData:strongPasswordMsg', { daysRemaining: policy.customerPasswordLifetimeValue })
    : t('personalData:passwordMsg');
  return (
    <SafeAreaView style={styles.page}>
      <MFocusAwareStatusBar />
      <PageHeader
        isBackContain
        isTitleBold
        titleFullWidth
        color="transparent"
        title={t('common:accountAndSecurity')}
        onPressBack={screen.goBack}
      />
      <View style={styles.main} testID={getTestID('mainAccountInfoView')}>
        <FormScrollView contentContainerStyle={styles.content} testID={getTestID('account_info_scroll_view')}>
          <View style={styles.section}>
            <SectionTitle title={t(screen.isEmailOffered ? 'personalData:changeEmail' : 'personalData:yourEmail')} />
            <MText type="secondarySmRegular" color={gray[100]} numberOfLines={2}>
              {t('personalData:yourEmailAddressIs')}
              <MText type="secondarySmRegular" color={primary[100]} title={screen.storedEmail} />
            </MText>
            {screen.isEmailOffered ? (
              <MPersonalEmailField
                {...form.field('email')}
                label={t('personalData:enterNewEmail')}
                onChangeT={form.change('email')}
                testID={getTestID('emailTextInput')}
              />
            ) : (
              <MText
                type="secondarySmRegular"
                color={gray[100]}
                title={t('personalData:contactYourFacilityToChangeEmail')}
              />
            )}
          </View>
          <View style={styles.section}>
            <SectionTitle title={t('personalData:changePassword')} />
            <MText type="secondarySmRegular" color={gray[100]} title={passwordHint} />
            <MPersonalDataPasswordField
              {...form.field('oldPassword')}
              label={t('personalData:enterCurrentPassword')}
              onChangeT={form.change('oldPassword')}
              testID={getTestID('currentPasswordInputField')}
            />
            <MPersonalDataPasswordField
              {...form.field('password')}
              label={t(enablePasswordPolicies ? 'personalData:enterPassword' : 'personalData:enterNewPassword')}
              autoComplete="new-password"
              onChangeT={form.change('password')}
              enablePasswordPolicies={enablePasswordPolicies}
              customerPasswordMinimumLength={customerPasswordMinimumLength}
              characterLength={enablePasswordPolicies ? customerPasswordMaximumLength : undefined}
              testID={getTestID('newPasswordInputField')}
            />
            <MPersonalDataPasswordField
              {...form.field('confirmPassword')}
              label={t('personalData:confirmPassword')}
              autoComplete="new-password"
              onChangeT={form.change('confirmPassword')}
              testID={getTestID('confirmPasswordInputField')}
            />
          </View>
          {screen.isDeletionOffered ? <DeleteAccountLink onPress={screen.deleteAccount} /> : null}
        </FormScrollView>
      </View>
      <View style={styles.footer}>
        <MButton buttonType="large_contained" title={t('personalData:update')} onPress={form.submit} />
      </View>
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  main: { flex: 1 },
  content: { ...column, gap: 40, paddingVertical: 16 },
  section: { gap: 16, paddingHorizontal: 24 },
  footer: { ...column, paddingHorizontal: 24, paddingVertical: 16 },
}));
