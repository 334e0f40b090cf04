/*
 * Theme-dependent styles of the nearby-doors notice. The close button is positioned absolutely at
 * its upper right edge, so it takes no room from the texts.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.primary[100],
    borderRadius: 50,
    flexDirection: 'row',
    gap: 12,
    marginBottom: 30,
    marginTop: 15,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: { flex: 1, paddingRight: 12 },
  closeButton: { position: 'absolute', right: 12, top: -8 },
}));
