/*
 * Collects a first name, a last name and an e-mail address in a dialog and hands them to the
 * parent, which owns both the open flag and the saved recipient. The outer component handles
 * closing, and the inner form handles typing, validation and saving. A save stores the recipient,
 * closes the dialog and resets the value card modals in the store. A cancel closes the dialog too,
 * but clears the selected card and the recipient.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { resetValueCardModals } from '@/features/commerce/store/orders/actions';
import { ButtonStates } from '@/foundation/config/enums';
import type { Address, CustomerProfile, Phone } from '@/foundation/models/records';
import { useAppDispatch } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { createRule, isEmail, isFilled } from '@/ui-kit/form/rules';
import { useForm } from '@/ui-kit/form/useForm';
import { getTestID } from '@/ui-kit/util/a11y';
import { DialogFrame } from '../DialogFrame/DialogFrame';
import { DialogTitle } from '../DialogFrame/DialogTexts';

export type ValueCardRecipientDetails = {
  firstName: string;
  lastName: string;
  email: string;
  mobilePhone: Phone | null;
  address: Address | null;
};

type FormProps = {
  /**
   * Any part may be missing. The fields without a value then start empty.
   */
  personalData?: Partial<CustomerProfile>;
  /** The recipient that was entered earlier, if any. Fills the form instead of `personalData`. */
  personalDetailsForValueCards: ValueCardRecipientDetails | null;
  setPersonalDetailsForValueCards: (recipient: ValueCardRecipientDetails | null) => void;
  setOpenPersonalDataInputModal: (isOpen: boolean) => void;
};
type Props = FormProps & {
  openPersonalDataInputModal: boolean;
  /**
   * The parameter type is `null`, because this dialog can clear the selection but doesn't choose a
   * card.
   */
  setSelectedValueCard: (valueCard: null) => void;
};

/** Asks for the name and e-mail address of the person who gets a value card. */
export function MPersonalDataInput({ openPersonalDataInputModal, setSelectedValueCard, ...formProps }: Props) {
  const { t } = useTranslation();
  // Also discards a recipient that was saved earlier, so the next time the form opens, it starts
  // from `personalData` again. Saving doesn't go through here, which is why the selected card
  // survives a save.
  const cancel = () => {
    formProps.setOpenPersonalDataInputModal(false);
    setSelectedValueCard(null);
    formProps.setPersonalDetailsForValueCards(null);
  };
  return (
    <DialogFrame
      accessibilityLabel={t('valueCards:pleaseEnterTheRecipientsDetails')}
      closeButtonTestID={getTestID('modal_close_button')}
      isOpen={openPersonalDataInputModal}
      onRequestClose={cancel}
    >
      <RecipientForm {...formProps} />
    </DialogFrame>
  );
}

/**
 * The second arguments are error codes, not the text that the member sees. Names use `isFilled`
 * because `Boolean` would accept a name of two spaces. For the e-mail address, `Boolean` catches
 * the empty string, which gets an error code of its own.
 */
const rules = {
  firstName: [createRule(isFilled, 'CUSTOM_MISSING_FIRST_NAME')],
  lastName: [createRule(isFilled, 'CUSTOM_MISSING_LAST_NAME')],
  email: [createRule(Boolean, 'CUSTOM_MISSING_EMAIL'), createRule(isEmail, 'EMAIL_INVALID')],
};

/** A separate component, so that the form is reset each time the dialog opens. */
function RecipientForm({
  personalData,
  personalDetailsForValueCards,
  setPersonalDetailsForValueCards,
  setOpenPersonalDataInputModal,
}: FormProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Picks one source as a whole and doesn't mix them. If Bo was entered earlier and `personalData`
  // belongs to Anna, all three fields come from Bo, even one that is an empty string.
  const initialPerson = personalDetailsForValueCards ?? personalData;
  const { values, field, createChangeHandler, submit } = useForm({
    initialValues: {
      firstName: initialPerson?.firstName ?? '',
      lastName: initialPerson?.lastName ?? '',
      email: initialPerson?.email ?? '',
    },
    rules,
    // Runs only if the values pass the rules. The form has no fields for a phone number or an
    // address, but the recipient type requires both keys, so they are set to null.
    onSubmit: (recipient) => {
      setPersonalDetailsForValueCards({ ...recipient, mobilePhone: null, address: null });
      setOpenPersonalDataInputModal(false);
      dispatch(resetValueCardModals()); // resets `isValueCardAdded`, which an earlier purchase may have set
    },
  });
  // Less strict than the rules, because it only looks for empty strings. 'Anna', 'Lindqvist' and
  // '' keep Next disabled, while a first name of two spaces enables it and is rejected on submit.
  const isComplete = Object.values(values).every(Boolean);
  // With `handled`, a tap on Next works while the keyboard is open. By default, the first tap
  // would only close the keyboard.
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled" style={styles.form}>
      <DialogTitle
        testID={getTestID('personal_detail_modal_header')}
        title={t('valueCards:pleaseEnterTheRecipientsDetails')}
      />
      <MTextInput
        {...field('firstName')}
        autoComplete="off"
        label={t('personalData:firstName')}
        onChangeText={createChangeHandler('firstName')}
        placeholder={t('personalData:firstName')}
        testID={getTestID('personal_detail_modal_first_name')}
      />
      <MTextInput
        {...field('lastName')}
        autoComplete="off"
        label={t('personalData:lastName')}
        onChangeText={createChangeHandler('lastName')}
        placeholder={t('personalData:lastName')}
        testID={getTestID('personal_detail_modal_last_name')}
      />
      <MTextInput
        {...field('email')}
        autoCapitalize="none"
        autoComplete="off"
        keyboardType="email-address"
        label={t('valueCards:emailValueCardSentHere')}
        onChangeText={createChangeHandler('email')}
        placeholder={t('personalData:email')}
        testID={getTestID('personal_detail_modal_email')}
      />
      <MButton
        buttonType="large_contained"
        disabled={!isComplete}
        onPress={submit}
        state={isComplete ? ButtonStates.enabled : ButtonStates.disabled}
        testID={getTestID('next_button')}
        title={t('subscription:next')}
      />
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows to fill its parent by default. `flexGrow: 0` keeps it as tall as its
 * content.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 0, width: '100%' },
  content: { gap: 16, paddingHorizontal: 10 },
});
