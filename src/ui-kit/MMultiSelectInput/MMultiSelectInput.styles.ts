/*
 * Spaces the answers 16 apart, with as much below the last.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({ answers: { gap: 16, paddingBottom: 16 } }));
