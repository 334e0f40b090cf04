/*
 * Styles one digit box and the thick border that marks the last one. The box sets no width or
 * height, so its user must supply them.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors, fonts) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.gray[300],
    borderRadius: 8,
    justifyContent: 'center',
  },
  last: { borderColor: colors.primary[400], borderWidth: 4 },
  digit: {
    color: colors.black[500],
    fontFamily: fonts.secondaryRegular,
    fontSize: 18,
    fontWeight: 'bold',
    letterSpacing: -0.64,
    lineHeight: 22,
  },
}));
