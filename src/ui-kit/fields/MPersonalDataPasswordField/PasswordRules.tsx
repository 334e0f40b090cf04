import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { PasswordPolicy } from '@/ui-kit/passwordPolicy/passwordRules';

const titles = [
  [PasswordPolicy.ONE_LOWERCASE_CHARACTER, 'common:oneLowercaseCharacter'],
  [PasswordPolicy.ONE_UPPERCASE_CHARACTER, 'common:oneUppercaseCharacter'],
  [PasswordPolicy.ONE_NUMBER, 'common:oneNumber'],
  [PasswordPolicy.CHARACTERS_MINIMUM, 'common:charactersMinimum'],
  [PasswordPolicy.ONE_SPECIAL_CHARACTER, 'common:oneSpecialCharacter'],
] as const;

type Props = { rules: Record<PasswordPolicy, boolean>; minimumLength: number };

export function PasswordRules({ rules, minimumLength }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.rules}>
      {titles.map(([rule, title]) => (
        <MCheckbox
          key={rule}
          title={t(title, { minCharacters: minimumLength })}
          checked={rules[rule]}
          disabled
          size={9}
          isStrongPasswordEnabled
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rules: { gap: 4, paddingTop: 12 } });
