/*
 * Styles the closed field; the choice takes the width that the flag and arrow leave.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  field: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    gap: 13,
    height: 44,
    paddingHorizontal: 16,
  },
  choice: { flex: 1 },
}));
