/*
 * Provides theme-based styles for the statistics block, whose loading area has a fixed height of
 * 400, whatever the size of the card in it.
 */
import { makeStyles } from '@/foundation/store/theme';

export const useStyles = makeStyles((colors) => ({
  block: { paddingVertical: 24 },
  heading: { alignItems: 'center', flexDirection: 'row', gap: 12, paddingHorizontal: 20 },
  filters: { flexDirection: 'row', gap: 12, marginVertical: 16, paddingHorizontal: 20 },
  filter: { flex: 1, width: 'auto' },
  activeFilter: { backgroundColor: colors.primary[200] },
  activeFilterLabel: { color: colors.gray[100] },
  loading: { height: 400, paddingTop: 50 },
}));
