import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { getTestID } from '@/ui-kit/util/a11y';
import { MTextInput } from '../MTextInput/MTextInput';

export type PersonFieldName = 'firstName' | 'lastName' | 'street' | 'careOf' | 'postalCode' | 'city' | 'phone';
export type PersonDetail = PersonFieldName | 'sex' | 'country' | 'callingCode';
type InputProps = ComponentProps<typeof MTextInput>;

/** The props that a page passes to all of its fields about a person. */
export type PersonFormProps = {
  /** The result of `useForm`. */
  form: {
    field: (name: PersonFieldName) => InputProps;
    createChangeHandler: (name: PersonFieldName) => (text: string) => void;
  };
  isLocked: (detail: PersonDetail) => boolean;
  testIDs?: Partial<Record<PersonFieldName, string>>;
  /** The id of the bar above an iPhone's number pad. Only the phone field uses it, because iPhones show the bar only
   * for the first field that has the id. */
  inputAccessoryViewID?: string;
};

type Props = Pick<InputProps, 'mainContainerStyle' | 'autoComplete' | 'keyboardType' | 'onChangeText' | 'value'> &
  PersonFormProps & { name: PersonFieldName; title: TranslationKey; isLabelled?: boolean };

/** One text field of a form about a person, such as the first name. */
export function PersonField({
  form,
  isLocked,
  testIDs,
  name,
  title,
  isLabelled = true,
  inputAccessoryViewID,
  ...inputProps
}: Props) {
  const { t } = useTranslation();
  const { ref, ...field } = form.field(name);
  const isFieldLocked = isLocked(name);
  return (
    <MTextInput
      {...field}
      ref={isFieldLocked ? undefined : ref} // without a ref, the keyboard's Next key skips the field
      accessibilityLabel={t(title)}
      label={isLabelled ? t(title) : undefined}
      placeholder={isLabelled ? t(title) : undefined}
      disabled={isFieldLocked}
      // Only the phone field gets the id. If several fields had it, an iPhone would show the bar with the Next button
      // only for the first one.
      inputAccessoryViewID={name === 'phone' ? inputAccessoryViewID : undefined}
      onChangeText={form.createChangeHandler(name)}
      testID={testIDs?.[name] ?? getTestID('text_input')}
      {...inputProps}
    />
  );
}
