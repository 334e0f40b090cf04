/*
 * Lays the control and its title in a row; the title shrinks.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  choice: { alignItems: 'center', flexDirection: 'row', gap: 10 },
  title: { flexShrink: 1 },
}));
