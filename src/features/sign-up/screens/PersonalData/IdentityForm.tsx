/*
 * Draws the page that identifies the applicant and leaves the rules to useIdentityForm, which
 * receives the props unchanged. The hook's result says which inputs appear, which are locked and
 * what messages they carry, and each change goes back to the hook, so the page keeps no state of
 * its own. Next either repeats a failed check of the number or hands the identity on.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { getTestID } from '@/ui-kit/util/a11y';
import { KEYBOARD_BAR_ID, StepFooter } from '../../components/StepFooter/StepFooter';
import { useIdentityForm } from './useIdentityForm';

/** The first page of the personal data. It asks for the birth date and, in some countries, the personal number. */
export function IdentityForm(props: Parameters<typeof useIdentityForm>[0]) {
  const { t } = useTranslation();
  const page = useIdentityForm(props);
  const { personalIdType } = page;
  // The field counts as touched exactly when there is a message. The hook has already decided when
  // a message may appear, for example after the field has lost the focus, so there is no second
  // condition here.
  const idFieldProps: ComponentProps<typeof MSsnNumberInput> = {
    disabled: page.isIdLocked,
    label: personalIdType.getPersonalIdInputTitle(),
    placeholder: personalIdType.getPersonalIdPlaceholderText(),
    maxLength: personalIdType.getPersonalIdLength(),
    message: page.idMessage,
    touched: Boolean(page.idMessage),
    onBlur: page.onBlurIdField,
    onChangeSsn: page.changeId,
    ssnType: personalIdType.ssnType,
    value: page.personalId,
  };
  // The footer's button is disabled until canGoNext is true, but the keyboard's next key calls
  // page.next at any time. That is why page.next has to check the entries itself.
  return (
    <>
      <PageScrollView>
        {page.isIdOptional ? (
          <MCheckbox
            checked={page.hasNoId}
            onChange={page.toggleHasNoId}
            testID={getTestID('swedish_identity_number_checkbox')}
            title={personalIdType.getRegisterWithoutPersonalIdCheckBoxLabel()}
          />
        ) : null}
        {page.isIdRequired ? (
          <MSsnNumberInput
            {...idFieldProps}
            inputAccessoryViewID={KEYBOARD_BAR_ID}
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
      </PageScrollView>
      <StepFooter disabled={!page.canGoNext} keyboardBarId={KEYBOARD_BAR_ID} onPressNext={page.next} />
    </>
  );
}
