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
/** A club may have words of its own. */
const getShownSex = (sex?: string) => sexes.find((known) => known === sex) ?? (sex ? 'other' : undefined);

/** Who somebody is, in a member's profile and on the way to a membership. */
export function PersonFields({ sex, setSex, sexMessage, ...person }: Props) {
  const { t } = useTranslation();
  const options = sexes.map((key) => ({ key, label: t(`personalData:${key}`) }));
  return (
    <View style={styles.fields}>
      <View>
        <FieldLabel title={t('personalData:gender')} />
        <MRadioButtonGroup
          label={t('personalData:gender')}
          disabled={person.isLocked('sex')}
          onPressItem={({ key }) => {
            const chosen = sexes.find((known) => known === key);
            if (chosen) setSex(chosen);
          }}
          options={options}
          selectedOption={options.find(({ key }) => key === getShownSex(sex))}
        />
        <FieldMessage message={sexMessage} />
      </View>
      <PersonField {...person} name="firstName" title="personalData:firstName" autoComplete="given-name" />
      <PersonField {...person} name="lastName" title="personalData:lastName" autoComplete="family-name" />
    </View>
  );
}
