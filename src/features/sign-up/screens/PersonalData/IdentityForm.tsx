import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { getTestID } from '@/ui-kit/util/a11y';
import { KEYBOARD_BAR, StepFooter } from '../../components/StepFooter/StepFooter';
import { useIdentityForm } from './useIdentityForm';

export function IdentityForm(props: Parameters<typeof useIdentityForm>[0]) {
  const { t } = useTranslation();
  const page = useIdentityForm(props);
  const { kind } = page;
  const id: ComponentProps<typeof MSsnNumberInput> = {
    disabled: page.isIdLocked,
    label: kind.getPersonalIdInputTitle(),
    placeholder: kind.getPersonalIdPlaceholderText(),
    maxLength: kind.getPersonalIdLength(),
    message: page.idMessage,
    touched: Boolean(page.idMessage),
    onBlur: page.leaveIdField,
    onChangeSsn: page.enterId,
    ssnType: kind.ssnType,
    value: page.personalId,
  };
  return (
    <>
      <PageForm>
        {page.canDoWithoutId ? (
          <MCheckbox
            checked={page.hasNoId}
            onChange={page.toggleId}
            testID={getTestID('swedish_identity_number_checkbox')}
            title={kind.getRegisterWithoutPersonalIdCheckBoxLabel()}
          />
        ) : null}
        {page.isIdAsked ? (
          <MSsnNumberInput
            {...id}
            inputAccessoryViewID={KEYBOARD_BAR}
            onSubmitEditing={page.next}
            returnKeyType="next"
          />
        ) : null}
        <MBirthDateInput
          disabled={page.isBirthDateLocked}
          label={t('personalData:dateOfBirth')}
          message={page.dateMessage}
          minAge={page.minAge}
          selectedDate={page.birthDate}
          setSelectedDate={page.pickBirthDate}
        />
      </PageForm>
      <StepFooter disabled={!page.canGoNext} keyboardBar={KEYBOARD_BAR} onPressNext={page.next} />
    </>
  );
}
