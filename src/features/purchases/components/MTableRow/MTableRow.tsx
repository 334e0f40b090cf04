/*
 * Renders one table row, either as a header or as a body row that can be pressed and expanded.
 * Both kinds compute their column widths in the same way, which keeps the titles above their
 * cells. Whether a row is expanded is its own state, while the expanded content comes from the
 * caller.
 */
import { memo, type ReactNode, useState } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { extendTouchArea } from '@/ui-kit/util/extendTouchArea';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';
import type { TableRowData } from './TableRowData';

export type MTableRowProps = {
  rowData: TableRowData;
  /**
   * Makes the arrow a button that opens the row. It has no effect without `showRightArrow`,
   * because there is then no arrow to press.
   */
  expandable?: boolean;
  /** The relative widths of the columns. A column without a number gets the width 1. */
  flexRatio?: number[];
  /**
   * A header shows only titles and ignores `onRowClick` and the expanding props.
   */
  isHeader?: boolean;
  /** Renders what appears below the row when it is expanded. */
  expandableView?: (id: number) => ReactNode;
  onRowClick?: (id: number) => void;
  showRightArrow?: boolean;
  testID?: string;
};

/**
 * Tells cells that need a text component from elements that render themselves. The number 0 counts
 * as text and is shown as "0".
 */
const isText = (cell: ReactNode): cell is string | number => typeof cell === 'string' || typeof cell === 'number';

/** Memoized, so that long tables scroll smoothly. */
export const MTableRow = memo(function MTableRow({
  rowData: { id, data },
  expandable = false,
  flexRatio = [],
  isHeader = false,
  expandableView,
  onRowClick,
  showRightArrow = false,
  testID,
}: MTableRowProps) {
  const { gray } = useThemeColors();
  const styles = useStyles();
  // Starts collapsed, also when a list unmounts the row and mounts it again later. The hook must
  // stay above the early return for headers, since hooks have to run in the same order on each
  // render.
  const [isOpen, setIsOpen] = useState(false);
  const type = getResponsiveSize('secondary2XsRegular', 'secondarySmRegular', 'secondarySmRegular');
  // `flexRatio` [2, 1] with three cells gives the widths 2, 1 and 1. A ratio of 0 also becomes 1,
  // so it can't be used to hide a column.
  const getCellStyle = (index: number) => [styles.cell, { flex: flexRatio[index] || 1 }];

  // The empty view at the end is as wide as the arrow of the body rows. Without it, the titles
  // would spread out and no longer line up with the cells.
  if (isHeader)
    return (
      <View style={[styles.row, styles.cells]} testID={testID}>
        {data.map((title, index) => (
          <View key={index} style={getCellStyle(index)}>
            <MText type={type} color={gray[500]} numberOfLines={1}>
              {title}
            </MText>
          </View>
        ))}
        {showRightArrow ? <View style={styles.arrow} /> : null}
      </View>
    );

  // Read out for the row and for its arrow. Only text cells count: "Yoga", an icon and 3 give
  // "Yoga, 3".
  const label = data.filter(isText).join(', ');
  // Without `expandableView` the arrow keeps pointing right, even if it has been pressed, because
  // there is nothing to open.
  const isExpanded = isOpen && Boolean(expandableView);
  const arrow = <Icon name={isExpanded ? 'chevron-down' : 'chevron-right'} size={20} color={gray[100]} />;
  const cells = (
    <>
      {data.map((cell, index) => (
        <View key={index} style={getCellStyle(index)} testID={getTestID('table_column')}>
          {isText(cell) ? <LightText type={type} title={String(cell)} /> : cell}
        </View>
      ))}
      {showRightArrow ? (
        <View style={styles.arrow}>
          {expandable ? (
            <TouchableOpacity
              {...a11yButton({ label })}
              aria-expanded={isExpanded}
              onPress={() => setIsOpen(!isOpen)}
              style={styles.expander}
              testID={getTestID('expandable_arrow')}
            >
              {arrow}
            </TouchableOpacity>
          ) : (
            arrow
          )}
        </View>
      ) : null}
    </>
  );
  // The expanded content lies outside the pressable part, so a press on it doesn't trigger
  // `onRowClick`. Neither does a press on the expanding arrow, because the innermost touchable
  // handles it.
  return (
    <View style={styles.row}>
      {onRowClick ? (
        <Pressable {...a11yButton({ label })} onPress={() => onRowClick(id)} style={styles.cells} testID={testID}>
          {cells}
        </Pressable>
      ) : (
        <View style={styles.cells} testID={testID}>
          {cells}
        </View>
      )}
      {isExpanded ? expandableView?.(id) : null}
    </View>
  );
});

/**
 * The bottom border belongs to the outer `row`, so in an expanded row it appears below the
 * expanded content, not below the cells.
 */
const useStyles = makeStyles((colors) => ({
  row: { borderBottomColor: colors.gray[200], borderBottomWidth: 1, width: '100%' },
  cells: { alignItems: 'center', flexDirection: 'row', gap: 4, minHeight: 52, paddingVertical: 8 },
  cell: { alignItems: 'flex-start' },
  arrow: { alignItems: 'flex-end', flex: 0.5 },
  expander: { ...extendTouchArea(12), paddingLeft: 16 },
}));
