/*
 * Sets a section off with a line above it and indents its heading.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  section: { borderColor: colors.gray[200], borderTopWidth: 2, gap: 16, paddingTop: 20 },
  heading: { marginLeft: 23 },
}));
