/*
 * Collects a Danish bank account, which consists of a registration number and an account number.
 * The form starts with the account that the parent holds, so the numbers are still there when the
 * buyer returns to this step. Typed text is cut to the exact length that the rules demand, so a
 * number can be too short but never too long. Submitting hands the account to the parent and opens
 * the next step; nothing is sent to a server from here.
 */
import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { createRule } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { KEYBOARD_BAR_ID, StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';
import type { PbsConsentInfo } from '../../store/payment/actions';

/**
 * Used both as the required length and as the limit while typing, so the two can't drift apart.
 */
const REG_NUMBER_DIGITS = 4;
const ACCOUNT_NUMBER_DIGITS = 10;

/**
 * Counts characters, not digits. It relies on the fields to let only digits through.
 */
const hasLength = (digits: number) => (text: string) => text.length === digits;
/**
 * An empty text breaks both rules of its field, while '123' as a registration number breaks only
 * the second. The keys must match those in `initialValues`.
 */
const rules = {
  bankRegNumber: [
    createRule(Boolean, 'CUSTOM_MISSING_PBS_BANK_REG_NUMBER'),
    createRule(hasLength(REG_NUMBER_DIGITS), 'CUSTOM_PBS_BANK_REG_NUMBER_INVALID_LENGTH'),
  ],
  bankAccountNumber: [
    createRule(Boolean, 'CUSTOM_MISSING_PBS_BANK_ACCOUNT_NUMBER'),
    createRule(hasLength(ACCOUNT_NUMBER_DIGITS), 'CUSTOM_PBS_BANK_ACCOUNT_NUMBER_INVALID_LENGTH'),
  ],
};

type Props = StepProps & {
  /**
   * Null until an account has been submitted. Both fields then start empty.
   */
  pbsConsentInfo: PbsConsentInfo | null;
  setPbsConsentInfo: (info: PbsConsentInfo) => void;
};

/** The step that asks for the Danish bank account from which the fees will be paid. */
export function PbsConsent({ activeTabIndex, setActiveTabIndex, pbsConsentInfo, setPbsConsentInfo }: Props) {
  const { t } = useTranslation();
  const companyId = useAppSelector((state) => state.subscription.selectedBusinessUnit?.company?.id);
  // The defaults keep the values strings, which the length rule and the text fields need.
  const { bankRegNumber = '', bankAccountNumber = '' } = pbsConsentInfo ?? {};
  const form = useForm({
    initialValues: { bankRegNumber, bankAccountNumber },
    rules,
    onSubmit: (account) => {
      // The form knows only the two numbers. The company is added here, because the consent
      // belongs to the company that runs the selected facility, not to the facility itself.
      if (companyId) setPbsConsentInfo({ ...account, company: companyId });
      setActiveTabIndex(activeTabIndex + 1);
    },
  });
  // These props remove blanks and hyphens from a pasted number, before `slice` shortens it.
  const digitsOnlyProps = { forceNumericValues: true, keyboardType: 'number-pad' } as const;
  return (
    <>
      <PageScrollView>
        <LightText type="secondaryBaseRegular" title={t('personalData:needBankDetailsForPBS')} />
        <LightText type="secondarySmRegular" title={t('personalData:mandatoryFields')} />
        <MClearingNumberInput
          {...form.field('bankRegNumber')}
          {...digitsOnlyProps}
          label={t('personalData:bankRegistrationNumber')}
          onChangeClearingNumber={(typed) =>
            form.createChangeHandler('bankRegNumber')(typed.slice(0, REG_NUMBER_DIGITS))
          }
          placeholder="123A"
        />
        <MTextInput
          {...form.field('bankAccountNumber')}
          {...digitsOnlyProps}
          inputAccessoryViewID={KEYBOARD_BAR_ID}
          label={t('personalData:bankAccountNumber')}
          onChangeText={(typed) => form.createChangeHandler('bankAccountNumber')(typed.slice(0, ACCOUNT_NUMBER_DIGITS))}
          placeholder="0000 - 0000 - 00"
        />
      </PageScrollView>
      <StepFooter keyboardBarId={KEYBOARD_BAR_ID} onPressNext={form.submit} />
    </>
  );
}
