/*
 * Draws a bar filled by the share of password rules that are met.
 */
import { View } from 'react-native';
import type { PasswordPolicy } from '../passwordPolicy/passwordRules';
import { useStyles } from './PasswordStrength.styles';

type Props = { rules: Record<PasswordPolicy, boolean>; isWrong: boolean };

/** Grows with every rule that the password keeps. */
export function PasswordStrength({ rules, isWrong }: Props) {
  const styles = useStyles();
  const results = Object.values(rules);
  // Three of five rules give 0.6, a width of 60%. A wrong password fills the whole bar, so the
  // error colour shows at full length.
  const share = isWrong ? 1 : results.filter(Boolean).length / results.length;
  return (
    <View style={styles.track}>
      <View style={[styles.fill, isWrong && styles.wrong, { width: `${share * 100}%` }]} />
    </View>
  );
}
