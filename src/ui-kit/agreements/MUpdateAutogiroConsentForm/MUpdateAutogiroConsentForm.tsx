/*
 * Draws the fields for the clearing number and the account number and, if wanted, a bank name that
 * can't be edited. `useBankAccountForm` holds the texts and messages, handles the edits and
 * reports to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { type BankAccountFormProps, useBankAccountForm } from './useBankAccountForm';

/**
 * `initialBankName` is only displayed. It isn't passed to the hook, so it is never part of a
 * reported account.
 */
type Props = BankAccountFormProps & { initialBankName?: string; showBankName?: boolean };

/** A form for changing the bank account of a Swedish direct debit consent. The parent saves the new account. */
export function MUpdateAutogiroConsentForm({ initialBankName = '', showBankName = true, ...formProps }: Props) {
  const { t } = useTranslation();
  const form = useBankAccountForm(formProps);
  // Once the clearing number differs from the initial one, the bank field shows the looked-up
  // name, or stays empty until there is one, so the old bank never stands beside a new number.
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
          value={form.isInitialBankOutdated ? (formProps.lookedUpBankName ?? '') : initialBankName}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, paddingTop: 20 } });
