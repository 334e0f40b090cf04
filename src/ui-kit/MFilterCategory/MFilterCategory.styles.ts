/*
 * Styles a filter category with a softened gray background inside a full gray border. The fixed
 * height of 87 cuts off whatever does not fit.
 */
import { makeStyles } from '@/foundation/store/theme';
import { fade } from '@/foundation/util/colors';

export const useStyles = makeStyles((colors) => ({
  row: {
    backgroundColor: fade(colors.gray[200], 0.5),
    borderColor: colors.gray[200],
    borderWidth: 1,
    gap: 4,
    height: 87,
    overflow: 'hidden',
    paddingHorizontal: 24,
    paddingTop: 18,
  },
  heading: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  name: { flex: 1 },
}));
