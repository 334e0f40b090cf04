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
  /** Without it, the table cannot be pulled down. */
  handleRefresh?: () => void;
  loadingData?: boolean;
  emptyPlaceHolder?: ReactNode;
};

/** A thousand rows scroll as smoothly as ten while few of them are there. */
const SCREENS_DRAWN = 7;

/** What it gives to its rows, functions included, should stay the same between drawings: then they need no new one. */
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
  const shared = { ...rowProps, flexRatio: coloumnsFlexRatio };
  if (tableData.length === 0) return <View style={[styles.table, tableStyles]}>{emptyPlaceHolder}</View>;
  return (
    <View style={[styles.table, tableStyles]}>
      <MTableRow {...shared} isHeader rowData={headers} />
      <FlatList
        data={tableData}
        keyExtractor={({ id }) => String(id)}
        refreshControl={handleRefresh && <PullToRefresh refreshing={loadingData} onRefresh={handleRefresh} />}
        renderItem={({ item }) => (
          <MTableRow {...shared} rowData={item} testID={getTestID(`table_row_${item.id || 0}`)} />
        )}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        testID={getTestID('table_row_list')}
        windowSize={SCREENS_DRAWN}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  table: { alignItems: 'center', flex: 1, justifyContent: 'flex-start', width: '100%' },
  list: { width: '100%' },
});
