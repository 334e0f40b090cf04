/*
 * Styles a labelled text field in two looks, form with a 1-wide border and login with a 2-wide
 * one. The box's border colour starts transparent, so focus or an error changes only the colour
 * and never moves the text.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors, fonts) => ({
  label: { paddingBottom: 8, paddingLeft: 8 },
  message: { paddingLeft: 8, paddingTop: 4 },
  box: {
    backgroundColor: colors.gray[200],
    borderColor: colors.transparent,
    borderRadius: 2,
    flexDirection: 'row',
    height: 44,
  },
  text: {
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    fontWeight: '400',
    minWidth: 0,
    outlineWidth: 0,
    paddingHorizontal: 16,
    paddingVertical: 0,
  },
  form: { borderWidth: 1 },
  formFocused: { borderColor: colors.primary[100] },
  login: { borderWidth: 2 },
  loginFocused: { borderColor: colors.primary[200] },
  wrong: { borderColor: colors.accent[300] },
}));
