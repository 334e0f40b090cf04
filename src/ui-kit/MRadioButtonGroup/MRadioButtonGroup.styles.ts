import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  group: { columnGap: 40, flexDirection: 'row', flexWrap: 'wrap', paddingTop: 15, rowGap: 15 },
  /** Reaches beyond the line without taking more room. */
  option: { gap: 8, marginVertical: -10, maxWidth: '100%', paddingVertical: 10 },
}));
