/*
 * Spaces the parts of the form 20 apart, without outer margins.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({ form: { gap: 20 } }));
