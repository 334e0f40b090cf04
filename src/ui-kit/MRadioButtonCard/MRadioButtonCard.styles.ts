/*
 * Draws a radio button as a ring 20 wide around a dot 10 wide. Each radius is half the width,
 * which makes both shapes round.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  /** The ring stands at the end of the row. */
  row: { flexDirection: 'row-reverse', height: 50, justifyContent: 'space-between', width: '95%' },
  ring: {
    alignItems: 'center',
    borderColor: colors.primary[200],
    borderRadius: 10,
    borderWidth: 2,
    height: 20,
    justifyContent: 'center',
    width: 20,
  },
  dot: { backgroundColor: colors.primary[200], borderRadius: 5, height: 10, width: 10 },
}));
