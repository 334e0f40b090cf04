import type { ReactNode } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { getTestID } from '@/ui-kit/util/a11y';
import { MTableRow, type MTableRowProps } from '../MTableRow/MTableRow';
import type { TableRowData } from '../MTableRow/TableRowData';

type Props = Pick<MTableRowProps, 'expandable' | 'expandableView' | 'onRowClick' | 'showRightArrow'> & {
  headers: TableRowData;
  tableData?: TableRowData[];
  coloumnsFlexRatio?: number[];
  tableStyles?: StyleProp<ViewStyle>;
  /** Reloads the data when the member pulls the table down. Without this function, the table can't be pulled. */
  handleRefresh?: () => void;
  loadingData?: boolean;
  emptyPlaceHolder?: ReactNode;
};

/** How many screenfuls of rows stay rendered. The number is low, so that long tables scroll smoothly. */
const SCREENS_RENDERED = 7;

/** A table with a header row. Memoize the functions and arrays that you pass to it, because each new function or array
 * re-renders all rows. */
export function MTable({
  headers,
  tableData = [],
  coloumnsFlexRatio,
  tableStyles,
  handleRefresh,
  loadingData = false,
  emptyPlaceHolder,
  ...rowProps
}: Props) {
  const sharedRowProps = { ...rowProps, flexRatio: coloumnsFlexRatio };
  if (tableData.length === 0) return <View style={[styles.table, tableStyles]}>{emptyPlaceHolder}</View>;
  return (
    <View style={[styles.table, tableStyles]}>
      <MTableRow {...sharedRowProps} isHeader rowData={headers} />
      <FlatList
        data={tableData}
        keyExtractor={({ id }) => String(id)}
        refreshControl={handleRefresh && <PullToRefresh refreshing={loadingData} onRefresh={handleRefresh} />}
        renderItem={({ item }) => (
          <MTableRow {...sharedRowProps} rowData={item} testID={getTestID(`table_row_${item.id || 0}`)} />
        )}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        testID={getTestID('table_row_list')}
        windowSize={SCREENS_RENDERED}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  table: { alignItems: 'center', flex: 1, justifyContent: 'flex-start', width: '100%' },
  list: { width: '100%' },
});
