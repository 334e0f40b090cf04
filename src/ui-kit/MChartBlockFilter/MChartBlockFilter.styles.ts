/*
 * Styles a filter pill; its radius of 22.5 is half the height of 45, which makes the ends fully
 * round.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.gray[100],
    borderColor: colors.primary[200],
    borderRadius: 22.5,
    borderWidth: 0.5,
    height: 45,
    justifyContent: 'center',
    paddingHorizontal: 4,
  },
  label: { color: colors.primary[200] },
}));
