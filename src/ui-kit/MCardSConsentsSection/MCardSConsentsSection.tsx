/*
 * Lists the card consent details and, below them, a toggle for the account details form. Whether
 * that form is open belongs to the owner: the toggle reads openCardDetailsForm and asks for the
 * opposite through setOpenCardDetailsForm.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MLabelView } from '../MLabelView/MLabelView';
import { MText } from '../MText/MText';
import { a11yButton } from '../util/a11y';

/**
 * The keys double as React keys, so each must appear once; "as const" keeps them literal types for
 * t.
 */
const titles = [
  'personalData:accountNumber',
  'personalData:paymentCardType',
  'personalData:validThru',
  'personalData:usedByCompany',
] as const;
const EXAMPLE_VALUE = '1234-567890';

type Props = { openCardDetailsForm: boolean; setOpenCardDetailsForm: (isOpen: boolean) => void };

export function MCardSConsentsSection({ openCardDetailsForm, setOpenCardDetailsForm }: Props) {
  const colors = useThemeColors();
  const { t } = useTranslation();
  // Names the button for screen readers and is its testID too, so the testID changes with the
  // language. The visible text comes from another key.
  const toggleLabel = t('personalData:changeAccountDetails');
  // Text and icon share this colour: gray while the form is open, primary while it is closed.
  const toggleColor = openCardDetailsForm ? colors.gray[500] : colors.primary[100];
  return (
    <View style={styles.section}>
      <MText type="primarySmBoldUpper" color={colors.gray[100]} title={t('personalData:cardConsents')} />
      {titles.map((title) => (
        <MLabelView key={title} title={t(title)} value={EXAMPLE_VALUE} />
      ))}
      <Pressable
        {...a11yButton({ label: toggleLabel, hint: toggleLabel })}
        aria-expanded={openCardDetailsForm}
        onPress={() => setOpenCardDetailsForm(!openCardDetailsForm)}
        style={styles.toggle}
        testID={toggleLabel}
      >
        <MText
          accessible={false}
          type="secondarySmRegular"
          color={toggleColor}
          title={t('personalData:updateCardConsent')}
        />
        <MaterialIcons name={openCardDetailsForm ? 'expand-less' : 'expand-more'} size={20} color={toggleColor} />
      </Pressable>
    </View>
  );
}

/**
 * The 20-high icon plus 12 of padding above and below makes at least 44 to press, and the negative
 * margins take the same 24 back from the layout.
 */
const styles = StyleSheet.create({
  section: { gap: 16, marginTop: 40 },
  /** Reaches beyond the line without taking more room. */
  toggle: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexDirection: 'row',
    marginHorizontal: -5,
    marginVertical: -12,
    paddingHorizontal: 5,
    paddingVertical: 12,
  },
});
