/*
 * Lists labelled rows under a heading, followed by a button that opens or closes the form for the
 * card details. The form isn't rendered here: the parent holds `openCardDetailsForm`, and a press
 * asks it for the opposite state.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';
import { ChangeAccountButton } from '../ChangeAccountButton/ChangeAccountButton';

/**
 * The rows appear in this order. Each key also serves as the React key of its row, so it may occur
 * only once. `as const` keeps the literal types instead of widening them to string.
 */
const titleKeys = [
  'personalData:accountNumber',
  'personalData:paymentCardType',
  'personalData:validThru',
  'personalData:usedByCompany',
] as const;
const EXAMPLE_VALUE = '1234-567890';

type Props = { openCardDetailsForm: boolean; setOpenCardDetailsForm: (isOpen: boolean) => void };

/** A card consent with example values only. For real consents, use `MGenericDirectDebitOrCardConsentSummary`. */
export function MCardSConsentsSection({ openCardDetailsForm, setOpenCardDetailsForm }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.section}>
      <LightText accessibilityRole="header" type="primarySmBoldUpper" title={t('personalData:cardConsents')} />
      {titleKeys.map((titleKey) => (
        <MLabelView key={titleKey} title={t(titleKey)} value={EXAMPLE_VALUE} />
      ))}
      <ChangeAccountButton
        title={t('personalData:updateCardConsent')}
        isExpanded={openCardDetailsForm}
        onPress={() => setOpenCardDetailsForm(!openCardDetailsForm)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 16, marginTop: 40 } });
