/*
 * Shares a consent row between label and link: 60% and 35% at most.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  row: { alignItems: 'center', flexDirection: 'row' },
  box: { marginRight: 16 },
  label: { flexShrink: 1, marginRight: 10, maxWidth: '60%' },
  link: { maxWidth: '35%' },
}));
