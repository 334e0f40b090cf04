/*
 * Styles a filter option; describedRow and lastRow must follow row in a style list to override it.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  row: { borderBottomWidth: 1, borderColor: colors.black[100], minHeight: 60, paddingLeft: 24, paddingRight: 21 },
  describedRow: { minHeight: 120 },
  lastRow: { borderBottomWidth: 0 },
  texts: { flex: 1 },
  description: { marginVertical: 8 },
}));
