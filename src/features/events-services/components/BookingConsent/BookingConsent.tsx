/*
 * Shows a consent as a checkbox item and connects its read-more action to a dialog with the text.
 * Whether it is ticked belongs to the caller, while the dialog's state comes from a hook. Both
 * hooks get the same facility id.
 */
import { StyleSheet, View } from 'react-native';
import { useConsents } from '@/features/accounts/store/consents/useConsents';
import { useConsentText } from '@/features/accounts/store/consents/useConsentText';
import type { Named } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MAgreementsConsentsItem } from '@/ui-kit/agreements/MAgreementsConsentsItem/MAgreementsConsentsItem';
import { MConsentModal } from '@/ui-kit/dialogs/MConsentModal/MConsentModal';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';

type Props = {
  /**
   * The name finds the label among the consent types, and the id selects the text to open.
   */
  consent: Named;
  businessUnitId?: number;
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
  testID: string;
};

/** The checkbox for the consent that a booking requires. The full text of the consent opens in a dialog. */
export function BookingConsent({ consent, businessUnitId, isTicked, onChange, testID }: Props) {
  const { t } = useTranslation();
  // The label is the title of the type with the same name. The plain name is shown if no type
  // matches, or if the match has no title.
  const { consentTypes } = useConsents(businessUnitId);
  const { text, isTextOpen, openText, closeText } = useConsentText(businessUnitId);
  return (
    <View style={styles.section} testID={testID}>
      <SectionTitle title={t('services:conditionsAndConsents')} />
      <MAgreementsConsentsItem
        label={consentTypes.find(({ name }) => name === consent.name)?.title ?? consent.name}
        checked={isTicked}
        setChecked={onChange}
        disabled={false}
        onPressReadMore={() => openText(consent.id)}
      />
      <MConsentModal isVisible={isTextOpen} consentData={text} onBackdropPress={closeText} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16 } });
