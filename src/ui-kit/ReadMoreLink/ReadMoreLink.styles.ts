import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  /** Reaches beyond the line without taking more room. */
  link: { marginVertical: -15, paddingVertical: 15 },
}));
