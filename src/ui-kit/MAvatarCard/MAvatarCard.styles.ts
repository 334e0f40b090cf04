/*
 * Styles an avatar card with its content at the bottom, or centred for a guest. The settings
 * control is absolute, so it takes no room.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles(() => ({
  card: { overflow: 'hidden' },
  content: { alignItems: 'center', gap: 8, justifyContent: 'flex-end', maxHeight: '100%', paddingHorizontal: 24 },
  guest: { justifyContent: 'center' },
  settings: { position: 'absolute', right: 24, top: 16, zIndex: 1 },
  name: { alignItems: 'center', maxWidth: '100%' },
}));
