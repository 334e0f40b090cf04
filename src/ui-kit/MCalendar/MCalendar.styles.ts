/*
 * Styles the calendar's panel, month header and weeks. A week clips its content to rounded ends,
 * which also rounds a range band that reaches the edge. The empty noDay cell matches a day's 44
 * height.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  panel: { backgroundColor: colors.black[300], borderRadius: 12, padding: 8 },
  row: { alignItems: 'center', flexDirection: 'row' },
  week: { borderRadius: 20, flexDirection: 'row', overflow: 'hidden' },
  month: { color: colors.black[100], flex: 1, textAlign: 'center' },
  arrow: { color: colors.primary[100], padding: 10 },
  weekDay: { color: colors.black[100], flex: 1, fontSize: 12.5, textAlign: 'center' },
  noDay: { flex: 1, height: 44 },
}));
