/*
 * Draws the last page of the sign-up data and the modals for the texts behind its checkboxes. The
 * values, the rules and the loading live in useTermsAndConsentForm; the page itself only remembers
 * which of two texts is open and how to scroll. Sections appear only when the hook asks for them,
 * so the same page serves a new account and a membership. Next calls the form's submit, and the
 * onNext from the props decides what happens to the entries: PersonalData passes one function that
 * creates an account and another that submits a membership.
 */
import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckboxReadMore } from '@/ui-kit/agreements/MCheckboxReadMore/MCheckboxReadMore';
import { MParentalConsentCheckBox } from '@/ui-kit/agreements/MParentalConsentCheckBox/MParentalConsentCheckBox';
import { MTermCheckBox } from '@/ui-kit/agreements/MTermCheckBox/MTermCheckBox';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MPersonalDataPasswordField } from '@/ui-kit/fields/MPersonalDataPasswordField/MPersonalDataPasswordField';
import { MPersonalEmailField } from '@/ui-kit/fields/MPersonalEmailField/MPersonalEmailField';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import { type TermsOptions, useTermsAndConsentForm } from './useTermsAndConsentForm';

/** The last page of the personal data. It asks for an e-mail address, a password, the consents and the terms. */
export function MTermsAndConsentForm(props: TermsOptions) {
  const { t } = useTranslation();
  const page = useTermsAndConsentForm(props);
  const { form, policy, registrationTerms, parentalConsent, consentText } = page;
  // One value serves both the terms and the guardian's text, so they share a modal and can't be
  // open together; undefined closes it. The texts of the single consents keep their own open state
  // in consentText and have a separate modal.
  const [openText, setOpenText] = useState<'TERMS' | 'GUARDIAN'>();
  const scrollView = useRef<ScrollView>(null);
  /** The form focuses the first invalid field. Checkboxes can't take the focus, so the page scrolls down to them
   * instead. */
  const conditionsFocusTarget = {
    focus: () => {
      // No other input takes over the focus, so the keyboard of the last text field would
      // otherwise stay open over the checkboxes.
      Keyboard.dismiss();
      // The end of the page is the right place only because the conditions are the last section in
      // the scroll view. With another section below them, this would have to scroll to a position
      // instead.
      scrollView.current?.scrollToEnd();
    },
  };
  // Serves as the section's title and as the label of a checkbox whose text has no title yet. The
  // two labels differ for an empty title: the terms use ??, which keeps an empty string, while the
  // parental consent uses ||, which replaces it too.
  const conditions = t('personalData:conditions');
  const showText = (text: NonNullable<typeof openText>) => {
    // Nothing waits for the load, so the modal can open before its texts have arrived. They appear
    // when the hook delivers them and this component renders again.
    (text === 'TERMS' ? registrationTerms : parentalConsent).loadIfMissing();
    setOpenText(text);
  };
  // A failed load of the consents adds an error card with a retry but leaves the rest of the page
  // in place. In the password field, the explicit message comes after the spread of
  // form.field('password') and therefore replaces a message from there. The maximum length is
  // passed on only if the password policies are enabled, while the minimum length is passed on in
  // both cases.
  return (
    <>
      <PageScrollView ref={scrollView} testID={getTestID('terms_and_consent_scroll_view')}>
        <View style={styles.section}>
          <SectionTitle title={t('personalData:enterEmailTitle')} testID={getTestID('enter_email_title')} />
          <MPersonalEmailField
            {...form.field('email')}
            disabled={page.isEmailLocked}
            label={t('personalData:enterEmail')}
            onChangeT={form.createChangeHandler('email')}
          />
        </View>
        {page.needsPassword ? (
          <View style={styles.section}>
            <SectionTitle title={t('personalData:enterPasswordTitle')} testID={getTestID('enter_password_title')} />
            {policy.enablePasswordPolicies ? (
              <LightText
                type="secondaryBaseRegular"
                title={t('personalData:strongPasswordMsg', { daysRemaining: policy.customerPasswordLifetimeValue })}
              />
            ) : null}
            <MPersonalDataPasswordField
              {...form.field('password')}
              autoComplete="new-password"
              disabled={page.isPasswordLocked}
              characterLength={policy.enablePasswordPolicies ? policy.customerPasswordMaximumLength : undefined}
              customerPasswordMinimumLength={policy.customerPasswordMinimumLength}
              enablePasswordPolicies={policy.enablePasswordPolicies}
              label={t('personalData:enterPassword')}
              message={form.getError('password')}
              onChangeT={form.createChangeHandler('password')}
            />
          </View>
        ) : null}
        {page.consents.length > 0 ? (
          <View>
            <SectionTitle title={t('personalData:consent')} testID={getTestID('consent_title')} />
            <View style={styles.wide}>
              {page.consents.map(({ id, title, isGiven, isLocked }) => (
                <MCheckboxReadMore
                  key={id}
                  checked={isGiven}
                  disabled={isLocked}
                  isCheckedBox={(isTicked) => page.changeConsent(id, isTicked)}
                  readMore={() => consentText.openText(id)}
                  title={title}
                />
              ))}
            </View>
          </View>
        ) : null}
        {page.hasConsentLoadFailed ? <LoadErrorCard onTryAgain={page.reloadConsents} /> : null}
        {page.needsTerms || page.needsParentalConsent ? (
          <View
            ref={() => {
              // Both fields share one target, because either can be the first invalid one and both
              // are in this section. They are registered together even if only one checkbox is
              // drawn. Without the registration, the form would have nothing to focus for a
              // checkbox and the page would not scroll.
              form.field('termsAndConditions').ref(conditionsFocusTarget);
              form.field('legalGuardian').ref(conditionsFocusTarget);
            }}
          >
            <SectionTitle title={conditions} testID={getTestID('conditions_title')} />
            <View style={styles.wide}>
              {page.needsTerms ? (
                <MTermCheckBox
                  checked={Boolean(form.values.termsAndConditions)}
                  error={form.field('termsAndConditions').message}
                  isCheckedBox={page.acceptTerms}
                  readMore={() => showText('TERMS')}
                  title={registrationTerms.title ?? conditions}
                  touched={form.field('termsAndConditions').touched}
                />
              ) : null}
              {page.needsParentalConsent ? (
                <MParentalConsentCheckBox
                  checked={form.values.legalGuardian}
                  error={form.field('legalGuardian').message}
                  isCheckedBox={form.createChangeHandler('legalGuardian')}
                  readMore={() => showText('GUARDIAN')}
                  title={parentalConsent.title || conditions}
                  touched={form.field('legalGuardian').touched}
                />
              ) : null}
            </View>
          </View>
        ) : null}
      </PageScrollView>
      <MConsentModal
        consentData={consentText.text}
        isVisible={consentText.isTextOpen}
        onBackdropPress={consentText.closeText}
      />
      <MConsentModal
        isVisible={openText !== undefined}
        messageData={openText === 'GUARDIAN' ? parentalConsent.texts : registrationTerms.texts}
        onBackdropPress={() => setOpenText(undefined)}
      />
      <StepFooter isLoading={page.isBusy} onPressNext={form.submit} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  /** Lets the rows extend to the edges of the screen. */
  wide: { marginHorizontal: -24 },
});
