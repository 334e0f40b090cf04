/*
 * Styles the country picker's search box and list, with a body that can shrink to the room there
 * is.
 */
import { makeStyles } from '@/foundation/store/theme';

/**
 * Exported so that a list can work out positions without measuring: ten rows take 440. The row
 * style must keep exactly this height.
 */
export const ROW_HEIGHT = 44;

export const useStyles = makeStyles((colors, fonts) => ({
  body: { flexShrink: 1, gap: 12, paddingHorizontal: 20, width: '100%' },
  search: {
    alignItems: 'center',
    backgroundColor: colors.gray[200],
    borderRadius: 2,
    flexDirection: 'row',
    gap: 8,
    height: 44,
    paddingHorizontal: 16,
  },
  searchText: {
    color: colors.gray[100],
    flex: 1,
    fontFamily: fonts.secondaryRegular,
    fontSize: 16,
    height: '100%',
    minWidth: 0,
    outlineStyle: 'solid', // with no width: the caret shows where one types
    outlineWidth: 0,
  },
  rows: { paddingBottom: 24 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, height: ROW_HEIGHT },
  name: { flex: 1 },
}));
