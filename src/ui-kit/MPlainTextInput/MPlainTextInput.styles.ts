/*
 * Styles a bordered text entry in two sizes: a 44-high line and a 128-high area whose text starts
 * at the top.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors, fonts) => ({
  entry: {
    backgroundColor: colors.gray[200],
    borderColor: colors.primary[100],
    borderRadius: 2,
    borderWidth: 1,
    color: colors.gray[100],
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    paddingHorizontal: 16,
  },
  line: { height: 44, paddingVertical: 7 },
  area: { height: 128, paddingVertical: 14, textAlignVertical: 'top' },
}));
