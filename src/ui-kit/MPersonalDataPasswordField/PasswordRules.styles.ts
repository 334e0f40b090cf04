/*
 * Stacks the rules 4 apart, 12 below what stands above.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({ rules: { gap: 4, paddingTop: 12 } }));
