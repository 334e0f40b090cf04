/*
 * Styles a consent row whose sides and message share the 29-point SIDE inset, keeping the message
 * aligned with the row's content.
 */
import { makeStyles } from '@/foundation/store/theme';

const SIDE = 29;

export const useStyles = makeStyles((colors) => ({
  block: { marginTop: 12 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 15, height: 44, paddingHorizontal: SIDE },
  band: { backgroundColor: colors.gray[200] },
  choice: { alignSelf: 'stretch', flexShrink: 1, maxWidth: 236 },
  message: { paddingLeft: SIDE },
}));
