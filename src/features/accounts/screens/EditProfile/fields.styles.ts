/*
 * Spaces fields in a column, and lets `share` items divide a row.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  fields: { gap: 20, paddingHorizontal: 24 },
  row: { flexDirection: 'row', gap: 16 },
  share: { flex: 1 },
  callingCode: { width: 150 },
}));
