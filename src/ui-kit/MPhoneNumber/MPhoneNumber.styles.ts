/*
 * Puts a 150-wide calling code beside a number that takes the remaining width.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  block: { gap: 8, marginBottom: 24, marginHorizontal: 23, marginTop: 8 },
  row: { flexDirection: 'row', gap: 15 },
  callingCode: { width: 150 },
  number: { flex: 1 },
}));
