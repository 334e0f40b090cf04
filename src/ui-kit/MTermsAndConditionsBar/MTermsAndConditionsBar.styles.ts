/*
 * Styles a bar for two layouts: a paragraph that takes the remaining width, or a title and a link
 * that are capped at 70% and 35%.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors, fonts) => ({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    flexDirection: 'row',
    paddingHorizontal: 23,
    paddingVertical: 13,
  },
  paragraph: {
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 14,
    lineHeight: 21,
    marginLeft: 10,
  },
  phrase: { color: colors.primary[200] },
  title: { flexShrink: 1, marginLeft: 8, maxWidth: '70%' },
  link: { marginLeft: 9, maxWidth: '35%' },
}));
