import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import type { PasswordPolicy } from '@/ui-kit/passwordPolicy/passwordRules';

type Props = { rules: Record<PasswordPolicy, boolean>; isWrong: boolean };

/** Grows with every rule that the password keeps. */
export function PasswordStrength({ rules, isWrong }: Props) {
  const styles = useStyles();
  const results = Object.values(rules);
  const share = isWrong ? 1 : results.filter(Boolean).length / results.length;
  return (
    <View style={styles.track}>
      <View style={[styles.fill, isWrong && styles.wrong, { width: `${share * 100}%` }]} />
    </View>
  );
}

const HEIGHT = 3;

const useStyles = makeStyles((colors) => ({
  track: { backgroundColor: colors.gray[400], height: HEIGHT, marginTop: 8 },
  fill: { backgroundColor: colors.accent[100], height: HEIGHT },
  wrong: { backgroundColor: colors.accent[300] },
}));
