import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  checkbox: { alignSelf: 'flex-start', maxWidth: '100%' },
  /** Reaches beyond the line without taking more room. */
  easyToHit: { marginVertical: -12, paddingVertical: 12 },
}));
