/*
 * Styles the strength bar; track and fill share HEIGHT, so the fill covers the track's full
 * thickness.
 */
import { makeStyles } from '@/foundation/store/theme';

const HEIGHT = 3;

export const useStyles = makeStyles((colors) => ({
  track: { backgroundColor: colors.gray[400], height: HEIGHT, marginTop: 8 },
  fill: { backgroundColor: colors.accent[100], height: HEIGHT },
  wrong: { backgroundColor: colors.accent[300] },
}));
