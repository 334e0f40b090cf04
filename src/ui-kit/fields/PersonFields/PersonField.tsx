import type { ComponentProps } from 'react';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import type { useEditProfile } from './useEditProfile';

type Props = Pick<ComponentProps<typeof MTextInput>, 'mainContainerStyle' | 'testID' | 'autoComplete'> &
  Pick<ReturnType<typeof useEditProfile>, 'form' | 'isLocked'> & {
    name: 'firstName' | 'lastName' | 'street' | 'careOf' | 'postalCode' | 'city';
    title: TranslationKey;
  };

/** A line of text of the member's own record. */
export function ProfileField({ form, isLocked, name, title, ...input }: Props) {
  const { t } = useTranslation();
  return (
    <MTextInput
      {...form.field(name)}
      label={t(title)}
      placeholder={t(title)}
      disabled={isLocked(name)}
      onChangeText={form.change(name)}
      {...input}
    />
  );
}
