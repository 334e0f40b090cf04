/*
 * Styles a dropdown field with the choice at the left and the rest at the right. Capping the
 * choice at 80% keeps long names off the arrow.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  label: { paddingBottom: 0 },
  field: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    height: 44,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  choice: { alignItems: 'center', flexDirection: 'row', maxWidth: '80%' },
  picture: { marginRight: 8 },
  icon: { marginRight: 16 },
  name: { flexShrink: 1 },
}));
