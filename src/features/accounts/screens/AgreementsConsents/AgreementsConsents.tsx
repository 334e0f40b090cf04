import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MAgreementsConsentsItem } from '@/ui-kit/agreements/MAgreementsConsentsItem/MAgreementsConsentsItem';
import { disabledWhile } from '@/ui-kit/buttons/MButton/disabledWhile';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { PageHeader } from '@/ui-kit/pages/PageHeader/PageHeader';
import { MText } from '@/ui-kit/text/MText/MText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { column } from '@/ui-kit/util/column';
import { useAgreementsConsents } from './useAgreementsConsents';

export function AgreementsConsents() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const { isSaving, consents, ...screen } = useAgreementsConsents();
  const [areTermsOpen, setAreTermsOpen] = useState(false);
  return (
    <SafeAreaView style={styles.page}>
      <MFocusAwareStatusBar />
      {isSaving ? (
        <MListEmptyCard placeholderTitle={t('subscription:loading')} iconName="loader" iconSize={80} isRotating />
      ) : (
        <ScrollView>
          <PageHeader isBackContain color="transparent" onPressBack={screen.goBack} />
          <View style={styles.content}>
            <MText
              accessibilityRole="header"
              type="primaryMdBoldUpper"
              color={gray[100]}
              numberOfLines={1}
              title={t('profilePage:agreementsConsents')}
            />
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
                {consents.map(({ id, label, isGiven, mayChange }) => (
                  <MAgreementsConsentsItem
                    key={id}
                    label={label}
                    checked={isGiven}
                    setChecked={(isTicked) => screen.answer(id, isTicked)}
                    disabled={!mayChange}
                    onPressReadMore={() => screen.openText(id)}
                  />
                ))}
              </Section>
            ) : null}
          </View>
        </ScrollView>
      )}
      <View style={styles.footer}>
        <MButton
          buttonType="contained_enabled"
          title={t('profilePage:save')}
          {...disabledWhile(isSaving)}
          onPress={screen.save}
        />
      </View>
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
        disabled={!screen.mayAnswerText}
        onPressAgree={() => screen.answerText(true)}
        onPressDonTAgree={() => screen.answerText(false)}
        onBackdropPress={screen.closeText}
      />
    </SafeAreaView>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SectionTitle title={title} />
      {children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { backgroundColor: colors.black[600], flex: 1 },
  content: { ...column, gap: 32, paddingBottom: 24, paddingHorizontal: 24 },
  section: { gap: 20 },
  footer: { ...column, paddingHorizontal: 24, paddingVertical: 16 },
}));
