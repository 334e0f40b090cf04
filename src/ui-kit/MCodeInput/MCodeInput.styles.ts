/*
 * Keeps the text entry mounted but practically invisible, while a centred row shows the boxes.
 */
import { makeStyles } from '@/foundation/store/theme';

export const GAP = 9;

export const useStyles = makeStyles(() => ({
  entry: { height: 0.01, left: 20, opacity: 0, position: 'absolute', top: 20, width: 0.01 },
  boxes: { alignSelf: 'center', flexDirection: 'row', gap: GAP },
}));
