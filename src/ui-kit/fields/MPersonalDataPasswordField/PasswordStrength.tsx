/*
 * Draws the share of fulfilled rules as a coloured part of a thin track.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import type { PasswordPolicy } from '@/ui-kit/passwordPolicy/passwordRules';

type Props = { ruleResults: Record<PasswordPolicy, boolean>; hasError: boolean };

/** A bar that gets longer with every rule that the password fulfils. An error fills the whole bar. */
export function PasswordStrength({ ruleResults, hasError }: Props) {
  const styles = useStyles();
  const results = Object.values(ruleResults);
  // With three of five rules fulfilled, this is 0.6 and the bar is 60% wide. Each rule counts the
  // same.
  const filledShare = hasError ? 1 : results.filter(Boolean).length / results.length;
  // `wrong` comes after `fill` in the array, so its background colour wins when there is an error.
  return (
    <View style={styles.track}>
      <View style={[styles.fill, hasError && styles.wrong, { width: `${filledShare * 100}%` }]} />
    </View>
  );
}

const HEIGHT = 3;

const useStyles = makeStyles((colors) => ({
  track: { backgroundColor: colors.gray[400], height: HEIGHT, marginTop: 8 },
  fill: { backgroundColor: colors.accent[100], height: HEIGHT },
  wrong: { backgroundColor: colors.accent[300] },
}));
