/*
 * Draws a horizontal bar with a filled part whose width follows the given fraction, and reports
 * the same value to screen readers.
 */
import { View } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { getTestID } from '@/ui-kit/util/a11y';

/** `progress` is between 0 and 1. */
export function ProgressBar({ progress }: { progress: number }) {
  const { t } = useTranslation();
  const styles = useStyles();
  // Whole percent, shared by the announced value and the width so that both agree: 0.456 gives 46
  // and a width of "46%".
  const percent = Math.round(progress * 100);
  return (
    <View
      role="progressbar"
      aria-label={t('accessibility:progressBar')}
      aria-valuenow={percent}
      style={styles.bar}
      testID={getTestID('progress_bar')}
    >
      <View style={[styles.done, { width: `${percent}%` }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: { backgroundColor: colors.gray[500], borderRadius: 5, height: 6, overflow: 'hidden' },
  done: { backgroundColor: colors.primary[100], borderRadius: 5, height: '100%' },
}));
