import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: colors.primary[100],
    borderRadius: 27,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 6,
    width: 80,
  },
  disabled: { backgroundColor: colors.black[200] },
  /** Reaches beyond the icon, so that a thumb finds it. */
  button: { margin: -12, padding: 12 },
  label: { pointerEvents: 'none' },
}));
