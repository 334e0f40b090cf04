import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';

const fields = [
  { label: 'personalData:cardNumber', example: '3300 - 343974647' },
  { label: 'personalData:paymentCardType', example: 'VISA' },
  { label: 'personalData:validThru', example: '04,2025' },
  { label: 'personalData:usedByCompany', example: 'Vyr Gym Company' },
] as const;

/** Text fields for the details of a payment card, with examples as placeholders. The entered values are not saved. */
export function MCardConsentsForm() {
  const { t } = useTranslation();
  return (
    <View style={styles.form}>
      {fields.map(({ label, example }) => (
        <MTextInput key={label} label={t(label)} placeholder={example} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
