/*
 * Lays out the door list, which takes the free height, and the bordered row with the switch below
 * it.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  page: { flex: 1 },
  list: { gap: 8, padding: 24 },
  doors: { gap: 24, marginTop: 24 },
  switch: {
    alignItems: 'center',
    borderTopColor: colors.gray[200],
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'center',
    paddingVertical: 24,
  },
}));
