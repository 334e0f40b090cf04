/*
 * Styles a bordered row, with colors from the theme, and the look it takes on when chosen.
 */
import { makeStyles } from '@/foundation/store/theme';

/**
 * `chosen` sets no border width of its own. Laid over `row`, it keeps the transparent border's
 * space, so the content doesn't shift.
 */
export const useStyles = makeStyles((colors) => ({
  row: { borderColor: colors.primary[100], borderWidth: 1, height: 44, paddingHorizontal: 16 },
  chosen: { backgroundColor: colors.primary[600], borderColor: colors.transparent },
}));
