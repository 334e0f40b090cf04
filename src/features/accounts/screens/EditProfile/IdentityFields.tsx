/*
 * Renders the identity part of the profile form: a checkbox that depends on the profile, the
 * number field and the birth date field. It keeps no state. Values come from `form` and
 * `identity`, and changes go back through the callbacks of `identity`. The two inputs follow
 * `isLocked`, which also locks them before editing starts, while the checkbox follows `isEditing`
 * alone.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import type { useEditProfile } from './useEditProfile';

/**
 * Derived from the return type of the hook, so a value that is renamed or removed there causes a
 * type error here.
 */
type Props = Pick<ReturnType<typeof useEditProfile>, 'form' | 'identity' | 'isEditing' | 'isLocked' | 'profile'>;

/** The fields for the personal number and the birth date. A member without a stored number can tick that they have
 * none. The field for the number is then hidden. */
export function IdentityFields({ form, identity, isEditing, isLocked, profile }: Props) {
  const { t } = useTranslation();
  // The flag comes from the store. `useIdentity` clears it when the profile has a number, so that
  // a stored number is shown although the checkbox is absent.
  const { personalIdType, hasNoPersonalId } = identity;
  return (
    <View style={styles.fields}>
      {personalIdType.isEligibleForPersonalId() && !profile?.ssn ? (
        <MCheckbox
          checked={hasNoPersonalId}
          disabled={!isEditing}
          onChange={identity.togglePersonalId}
          title={personalIdType.getPersonalIdCheckBoxLabel()}
        />
      ) : null}
      {hasNoPersonalId ? null : (
        <MSsnNumberInput
          {...form.field('ssn')}
          disabled={isLocked('ssn')}
          label={personalIdType.getPersonalIdInputTitle()}
          maxLength={personalIdType.getPersonalIdLength()}
          onChangeSsn={identity.changePersonalId}
          placeholder={personalIdType.getPersonalIdPlaceholderText()}
          ssnType={personalIdType.ssnType}
          value={identity.personalId}
        />
      )}
      <MBirthDateInput
        disabled={isLocked('birthDate')}
        label={t('personalData:dateOfBirth')}
        message={form.field('birthDate').message}
        selectedDate={form.values.birthDate}
        setSelectedDate={identity.setBirthDate}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 20 } });
