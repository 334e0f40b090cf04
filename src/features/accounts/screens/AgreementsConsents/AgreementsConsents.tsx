/*
 * Shows the accepted terms and the consents of a member, each with a dialog for the full text.
 * Ticking a box or answering in the consent dialog changes only the hook's local state, and
 * nothing is sent until the save button is pressed. The terms can be read but not changed.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MAgreementsConsentsItem } from '@/ui-kit/agreements/MAgreementsConsentsItem/MAgreementsConsentsItem';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { useAgreementsConsents } from './useAgreementsConsents';

export function AgreementsConsents() {
  const { t } = useTranslation();
  // The ticks shown here already include changes that haven't been saved yet.
  const { isSaving, consents, ...screen } = useAgreementsConsents();
  // The terms dialog only shows a text, so its state can stay in this component. The state of the
  // consent dialog comes from the hook, because an answer there must also change the check box of
  // the same consent.
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  // Saving stays disabled until the consents have loaded, since the request is built from the list
  // and would otherwise carry an empty set. A consent that the member can't change can still be
  // opened and read, but its check box and the dialog are disabled. If loading fails, the error
  // card appears below whatever sections there are, with a button to try again.
  return (
    <Page
      title={t('profilePage:agreementsConsents')}
      isLoading={isSaving || screen.isLoading}
      loadingText={t('subscription:loading')}
      footer={
        <MButton
          buttonType="contained_enabled"
          title={t('profilePage:save')}
          {...getDisabledProps(!screen.canSave)}
          onPress={screen.save}
        />
      }
    >
      <PageScrollView contentContainerStyle={styles.content}>
        {screen.hasAcceptedTerms ? (
          <Section title={t('profilePage:agreements')}>
            <MAgreementsConsentsItem
              label={t('profilePage:termsAndConditions')}
              onPressReadMore={() => setAreTermsOpen(true)}
            />
          </Section>
        ) : null}
        {consents.length > 0 ? (
          <Section title={t('profilePage:consents')}>
            {consents.map(({ id, label, isGiven, canChange }) => (
              <MAgreementsConsentsItem
                key={id}
                label={label}
                checked={isGiven}
                setChecked={(isTicked) => screen.changeConsent(id, isTicked)}
                disabled={!canChange}
                onPressReadMore={() => screen.openText(id)}
              />
            ))}
          </Section>
        ) : null}
        {screen.hasFailed ? <LoadErrorCard onTryAgain={screen.reload} /> : null}
      </PageScrollView>
      <MConsentModal
        isVisible={areTermsOpen}
        title={t('profilePage:agreements').toUpperCase()}
        messageData={screen.terms}
        onBackdropPress={setAreTermsOpen}
      />
      <MConsentModal
        isVisible={screen.isTextOpen}
        title={t('profilePage:consent').toUpperCase()}
        consentData={screen.text}
        disabled={!screen.canChangeOpenConsent}
        onPressAgree={() => screen.changeOpenConsent(true)}
        onPressDonTAgree={() => screen.changeOpenConsent(false)}
        onBackdropPress={screen.closeText}
      />
    </Page>
  );
}

/**
 * Declared outside the page component, so that it remains the same component type between renders
 * and React doesn't remount the check boxes.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <SectionTitle title={title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 32 }, section: { gap: 20 } });
