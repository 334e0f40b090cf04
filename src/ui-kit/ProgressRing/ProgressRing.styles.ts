import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  ring: { alignItems: 'center', height: 100, justifyContent: 'center', width: 100 },
  // The line begins at the top, not at the right.
  line: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.accent[200],
    borderRadius: 41,
    height: 82,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 82,
  },
}));
