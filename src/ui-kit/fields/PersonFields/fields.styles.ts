import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  fields: { gap: 20, paddingHorizontal: 24 },
  /** On the smallest phones the number moves below its calling code, rather than losing digits. */
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  share: { flex: 1, minWidth: 120 },
  callingCode: { width: 150 },
}));
