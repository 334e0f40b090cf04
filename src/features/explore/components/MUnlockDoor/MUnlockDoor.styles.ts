import { makeStyles } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';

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
  icon: {
    alignItems: 'center',
    backgroundColor: setOpacity(colors.black[600], 0.2),
    borderRadius: 21,
    height: 42,
    justifyContent: 'center',
    width: 42,
  },
  texts: { flex: 1, paddingRight: 12 },
  closeButton: {
    alignItems: 'center',
    backgroundColor: colors.gray[100],
    borderRadius: 13,
    height: 26,
    justifyContent: 'center',
    position: 'absolute',
    right: 12,
    top: -8,
    width: 26,
  },
}));
