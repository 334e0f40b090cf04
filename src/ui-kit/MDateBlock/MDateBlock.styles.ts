/*
 * Styles a date block; today's mark is a 10-wide dot, placed absolutely so that it does not shift
 * the content.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  block: { alignItems: 'center', borderRadius: 6, gap: 16, height: 80, justifyContent: 'center' },
  selected: { backgroundColor: colors.primary[200] },
  today: {
    backgroundColor: colors.primary[200],
    borderRadius: 5,
    bottom: 0,
    height: 10,
    position: 'absolute',
    width: 10,
  },
}));
