import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  /** Reaches beyond the drawing without taking more room. */
  box: { margin: -13, padding: 13 },
}));
