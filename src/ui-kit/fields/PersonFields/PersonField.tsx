import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { getTestID } from '@/ui-kit/util/a11y';
import { MTextInput } from '../MTextInput/MTextInput';

export type PersonFieldName = 'firstName' | 'lastName' | 'street' | 'careOf' | 'postalCode' | 'city' | 'phone';
export type PersonDetail = PersonFieldName | 'sex' | 'country' | 'callingCode';
type InputProps = ComponentProps<typeof MTextInput>;

/** What every page about a person gives to its fields. */
export type PersonFormProps = {
  /** As `useForm` makes it. */
  form: {
    field: (name: PersonFieldName) => InputProps;
    change: (name: PersonFieldName) => (text: string) => void;
  };
  isLocked: (detail: PersonDetail) => boolean;
  testIDs?: Partial<Record<PersonFieldName, string>>;
  /** The bar above an iPhone's number pad. Only the first field that names it gets it. */
  inputAccessoryViewID?: string;
};

type Props = Pick<InputProps, 'mainContainerStyle' | 'autoComplete' | 'keyboardType' | 'onChangeText' | 'value'> &
  PersonFormProps & { name: PersonFieldName; title: TranslationKey; isLabelled?: boolean };

/** A line of text about a person. */
export function PersonField({
  form,
  isLocked,
  testIDs,
  name,
  title,
  isLabelled = true,
  inputAccessoryViewID,
  ...input
}: Props) {
  const { t } = useTranslation();
  const { ref, ...field } = form.field(name);
  const isFixed = isLocked(name);
  return (
    <MTextInput
      {...field}
      ref={isFixed ? undefined : ref} // the keyboard's Next passes it over
      accessibilityLabel={t(title)}
      label={isLabelled ? t(title) : undefined}
      placeholder={isLabelled ? t(title) : undefined}
      disabled={isFixed}
      inputAccessoryViewID={name === 'phone' ? inputAccessoryViewID : undefined}
      onChangeText={form.change(name)}
      testID={testIDs?.[name] ?? getTestID('text_input')}
      {...input}
    />
  );
}
