import { View } from 'react-native';
import type { Sex } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MRadioButtonGroup } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import { FieldLabel } from '@/ui-kit/fields/LabelledField/FieldLabel';
import { getTestID } from '@/ui-kit/util/a11y';
import { useStyles } from './fields.styles';
import { ProfileField } from './ProfileField';
import type { useEditProfile } from './useEditProfile';

type Props = Pick<ReturnType<typeof useEditProfile>, 'form' | 'isLocked' | 'setSex' | 'sex'>;

const sexes: Sex[] = ['male', 'female', 'other'];

export function PersonFields({ form, isLocked, setSex, sex }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.fields}>
      <View>
        <FieldLabel title={t('personalData:gender')} />
        <MRadioButtonGroup
          disabled={isLocked('sex')}
          onPressItem={(option) => setSex(sexes.find((key) => key === option.key) ?? sex)}
          options={sexes.map((key) => ({ key, label: t(`personalData:${key}`) }))}
          selectedOption={{ key: sex, label: sex }}
        />
      </View>
      <ProfileField
        {...{ form, isLocked }}
        name="firstName"
        title="personalData:firstName"
        autoComplete="given-name"
        testID={getTestID('firstNameInput')}
      />
      <ProfileField
        {...{ form, isLocked }}
        name="lastName"
        title="personalData:lastName"
        autoComplete="family-name"
        testID={getTestID('lastNameInput')}
      />
    </View>
  );
}
