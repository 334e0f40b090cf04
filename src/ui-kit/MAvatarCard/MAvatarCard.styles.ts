import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.primary[100], overflow: 'hidden' },
  /** Begins above the card, where it is already on its way into the dark. */
  shade: { bottom: 0, left: 0, position: 'absolute', right: 0, top: '-75%' },
  content: { alignItems: 'center', gap: 8, justifyContent: 'flex-end', maxHeight: '100%', paddingHorizontal: 24 },
  guest: { justifyContent: 'center' },
  settings: { position: 'absolute', right: 24, top: 16, zIndex: 1 },
  name: { alignItems: 'center', maxWidth: '100%' },
}));
