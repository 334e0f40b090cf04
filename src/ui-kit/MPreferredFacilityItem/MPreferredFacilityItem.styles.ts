/*
 * Lays out a row at least 60 high, in which the name fills the width its neighbours leave.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.gray[100],
    flexDirection: 'row',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1 },
}));
