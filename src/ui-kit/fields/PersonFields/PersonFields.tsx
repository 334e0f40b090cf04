import { View } from 'react-native';
import type { Sex } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MRadioButtonGroup } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import { FieldLabel } from '../LabelledField/FieldLabel';
import { FieldMessage } from '../LabelledField/FieldMessage';
import { styles } from './fields.styles';
import { PersonField, type PersonFormProps } from './PersonField';

type Props = PersonFormProps & { sex?: string; setSex: (sex: Sex) => void; sexMessage?: string };

const sexes: Sex[] = ['male', 'female', 'other'];
/** Returns the option that shows a stored gender. Some clubs store other values, which are shown as "other". */
const getSelectedSex = (sex?: string) => sexes.find((option) => option === sex) ?? (sex ? 'other' : undefined);

/** The fields for a person's gender and name, for the profile and the sign-up. */
export function PersonFields({ sex, setSex, sexMessage, ...personProps }: Props) {
  const { t } = useTranslation();
  const options = sexes.map((key) => ({ key, label: t(`personalData:${key}`) }));
  return (
    <View style={styles.fields}>
      <View>
        <FieldLabel title={t('personalData:gender')} />
        <MRadioButtonGroup
          label={t('personalData:gender')}
          disabled={personProps.isLocked('sex')}
          onPressItem={({ key }) => {
            const selectedSex = sexes.find((option) => option === key); // only narrows the type of `key`
            if (selectedSex) setSex(selectedSex);
          }}
          options={options}
          selectedOption={options.find(({ key }) => key === getSelectedSex(sex))}
        />
        <FieldMessage message={sexMessage} />
      </View>
      <PersonField {...personProps} name="firstName" title="personalData:firstName" autoComplete="given-name" />
      <PersonField {...personProps} name="lastName" title="personalData:lastName" autoComplete="family-name" />
    </View>
  );
}
