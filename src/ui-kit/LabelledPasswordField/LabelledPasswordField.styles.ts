/*
 * Keeps the toggle at least 44 wide, however narrow its content.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  toggle: { alignItems: 'center', justifyContent: 'center', minWidth: 44, paddingHorizontal: 12 },
}));
