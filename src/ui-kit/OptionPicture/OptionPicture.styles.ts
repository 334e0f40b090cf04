/*
 * Lays out a circle 36 wide that centres what it holds.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  circle: { alignItems: 'center', borderRadius: 18, height: 36, justifyContent: 'center', width: 36 },
}));
