/*
 * Turns the results of the password check into a column of small, read-only checkboxes. It checks
 * nothing itself: the caller passes a result for each rule, along with the minimum length that
 * goes into the titles.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { PasswordPolicy } from '@/ui-kit/passwordPolicy/passwordRules';

/**
 * Sets the order on the screen. A new policy needs a row here too, or its result is never listed.
 * `as const` keeps the titles as literal types instead of plain strings.
 */
const ruleTitles = [
  [PasswordPolicy.ONE_LOWERCASE_CHARACTER, 'common:oneLowercaseCharacter'],
  [PasswordPolicy.ONE_UPPERCASE_CHARACTER, 'common:oneUppercaseCharacter'],
  [PasswordPolicy.ONE_NUMBER, 'common:oneNumber'],
  [PasswordPolicy.CHARACTERS_MINIMUM, 'common:charactersMinimum'],
  [PasswordPolicy.ONE_SPECIAL_CHARACTER, 'common:oneSpecialCharacter'],
] as const;

type Props = { ruleResults: Record<PasswordPolicy, boolean>; minimumLength: number };

/** Lists the rules for a new password, with a tick at each rule that the password fulfils. */
export function PasswordRules({ ruleResults, minimumLength }: Props) {
  const { t } = useTranslation();
  // The boxes are disabled because the password decides their state, not a press. Each title gets
  // `minCharacters`, so no rule needs a case of its own.
  return (
    <View style={styles.rules}>
      {ruleTitles.map(([rule, title]) => (
        <MCheckbox
          key={rule}
          title={t(title, { minCharacters: minimumLength })}
          checked={ruleResults[rule]}
          disabled
          size={9}
          isStrongPasswordEnabled
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rules: { gap: 4, paddingTop: 12 } });
