/*
 * Shows the form for a Swedish bank account. The values, messages and checks come from
 * `useAutogiroPage`; each keystroke goes to that hook, and the cleaned text comes back as the
 * field's value. Only the clearing number and the account number can be edited. The personal id
 * and the bank name are shown in disabled fields, because the hook derives them from the store and
 * the bank lookup.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { KEYBOARD_BAR_ID, StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';
import { useAutogiroPage } from './useAutogiroPage';

/** The step that asks for the Swedish bank account from which the fees will be paid. */
export function AutogiroPage(props: StepProps) {
  const { t } = useTranslation();
  // Next stays disabled without a personal id, which can't be typed here. The message at that
  // field is then the only hint why.
  const page = useAutogiroPage(props);
  // Lets the keyboard's next key move from the clearing number to the account number.
  // `submitBehavior="submit"` keeps the first field from blurring by itself, so the keyboard
  // doesn't close in between. Moving the focus then blurs it, which triggers `retryLookup`.
  const accountInput = useRef<TextInput>(null);
  const next = () => {
    // The footer button is disabled while this is false, but the keyboard's next key in the
    // account field isn't. The hook's `next` doesn't test it either, so without this check an
    // incomplete account could be submitted from the keyboard.
    if (page.canGoNext) void page.next();
  };
  return (
    <>
      <PageScrollView>
        <LightText
          type="secondaryBaseRegular"
          title={t('personalData:autogiroContent')}
          testID={getTestID('autogiro_content')}
        />
        <LightText
          type="secondarySmRegular"
          title={t('personalData:mandatoryFields')}
          testID={getTestID('mandatory_fields')}
        />
        <MSsnNumberInput
          disabled
          label={t('personalData:personalIdNumber')}
          message={page.ssn ? null : t('errors:CUSTOM_MISSING_PERSONAL_ID')}
          placeholder={t('personalData:ssnFormat')}
          value={page.ssn}
        />
        <MClearingNumberInput
          inputAccessoryViewID={KEYBOARD_BAR_ID}
          label={t('personalData:clearingNumber')}
          message={page.clearingMessage}
          onBlur={page.retryLookup}
          onChangeClearingNumber={page.changeClearingNumber}
          onSubmitEditing={() => accountInput.current?.focus()}
          placeholder="123A"
          returnKeyType="next"
          submitBehavior="submit"
          touched
          value={page.clearingNumber}
        />
        <MTextInput
          ref={accountInput}
          inputAccessoryViewID={KEYBOARD_BAR_ID}
          keyboardType="numbers-and-punctuation"
          label={t('personalData:accountNumber')}
          message={page.accountMessage}
          onChangeText={page.changeAccountNumber}
          onSubmitEditing={next}
          placeholder="0000 - 0000 - 0000 - 0000"
          returnKeyType="next"
          testID={getTestID('account_number_input')}
          touched
          value={page.accountNumber}
        />
        <MTextInput
          disabled
          label={t('personalData:bank')}
          testID={getTestID('bank_name_input')}
          value={page.bankName}
        />
      </PageScrollView>
      <StepFooter disabled={!page.canGoNext} keyboardBarId={KEYBOARD_BAR_ID} onPressNext={next} />
    </>
  );
}
