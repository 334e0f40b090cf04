/*
 * Styles a 44-high field box that centres its content vertically on the theme's gray.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  box: {
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 7,
  },
}));
