import { useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { must } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { KEYBOARD_BAR, StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';
import type { PbsConsentInfo } from '../../store/payment/actions';

const REG_NUMBER_DIGITS = 4;
const ACCOUNT_NUMBER_DIGITS = 10;

const isWhole = (digits: number) => (text: string) => text.length === digits;
const rules = {
  bankRegNumber: [
    must(Boolean, 'CUSTOM_MISSING_PBS_BANK_REG_NUMBER'),
    must(isWhole(REG_NUMBER_DIGITS), 'CUSTOM_PBS_BANK_REG_NUMBER_INVALID_LENGTH'),
  ],
  bankAccountNumber: [
    must(Boolean, 'CUSTOM_MISSING_PBS_BANK_ACCOUNT_NUMBER'),
    must(isWhole(ACCOUNT_NUMBER_DIGITS), 'CUSTOM_PBS_BANK_ACCOUNT_NUMBER_INVALID_LENGTH'),
  ],
};

type Props = StepProps & {
  pbsConsentInfo: PbsConsentInfo | null;
  setPbsConsentInfo: (info: PbsConsentInfo) => void;
};

/** The Danish account that the fees are drawn from. */
export function PbsConsent({ activeTabIndex, setActiveTabIndex, pbsConsentInfo, setPbsConsentInfo }: Props) {
  const { t } = useTranslation();
  const company = useAppSelector((state) => state.subscription.selectedBusinessUnit?.company?.id);
  const { bankRegNumber = '', bankAccountNumber = '' } = pbsConsentInfo ?? {};
  const form = useForm({
    initialValues: { bankRegNumber, bankAccountNumber },
    rules,
    onSubmit: (account) => {
      if (company) setPbsConsentInfo({ ...account, company });
      setActiveTabIndex(activeTabIndex + 1);
    },
  });
  // What is pasted with blanks or hyphens loses them before it is cut.
  const digits = { forceNumericValues: true, keyboardType: 'number-pad' } as const;
  return (
    <>
      <PageForm>
        <LightText type="secondaryBaseRegular" title={t('personalData:needBankDetailsForPBS')} />
        <LightText type="secondarySmRegular" title={t('personalData:mandatoryFields')} />
        <MClearingNumberInput
          {...form.field('bankRegNumber')}
          {...digits}
          label={t('personalData:bankRegistrationNumber')}
          onChangeClearingNumber={(typed) => form.change('bankRegNumber')(typed.slice(0, REG_NUMBER_DIGITS))}
          placeholder="123A"
        />
        <MTextInput
          {...form.field('bankAccountNumber')}
          {...digits}
          inputAccessoryViewID={KEYBOARD_BAR}
          label={t('personalData:bankAccountNumber')}
          onChangeText={(typed) => form.change('bankAccountNumber')(typed.slice(0, ACCOUNT_NUMBER_DIGITS))}
          placeholder="0000 - 0000 - 00"
        />
      </PageForm>
      <StepFooter keyboardBar={KEYBOARD_BAR} onPressNext={form.submit} />
    </>
  );
}
