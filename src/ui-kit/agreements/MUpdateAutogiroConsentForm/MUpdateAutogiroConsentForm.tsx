import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { type BankAccountChangeProps, useBankAccountChange } from './useBankAccountForm';

type Props = BankAccountChangeProps & { initialBankName?: string; showBankName?: boolean };

/** Reports the new bank account as soon as it is complete; the caller saves it. */
export function MUpdateAutogiroConsentForm({ initialBankName = '', showBankName = true, ...change }: Props) {
  const { t } = useTranslation();
  const form = useBankAccountChange(change);
  return (
    <View style={styles.form}>
      <MClearingNumberInput
        label={t('personalData:clearingNumber')}
        placeholder="123A"
        forceNumericValues
        value={form.clearingText}
        message={form.clearingMessage}
        touched
        onChangeClearingNumber={form.changeClearing}
      />
      <MTextInput
        label={t('personalData:accountNumber')}
        placeholder="0000 - 0000 - 0000 - 0000"
        value={form.accountText}
        message={form.accountMessage}
        touched
        onChangeText={form.changeAccount}
      />
      {showBankName ? (
        <MTextInput
          label={t('personalData:bank')}
          disabled
          value={form.isOtherBank ? (change.lookedUpBankName ?? '') : initialBankName}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, paddingTop: 20 } });
