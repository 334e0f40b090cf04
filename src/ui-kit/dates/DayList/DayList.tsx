import { type ReactElement, type Ref, useCallback, useImperativeHandle, useMemo, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  SectionList,
  StyleSheet,
  View,
} from 'react-native';
import type { DaySection } from '@/foundation/util/daySections';
import { isTablet } from '@/platform/deviceInfo';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { DayHeader } from './DayHeader';
import { DAY_GAP, getDayAt, getDayLayout } from './getDayLayout';
import type { VisibleDayStore } from './visibleDay';

export type DayListHandle = {
  scrollToTop: () => void;
  /** Scrolls to the day with this section title. Returns false if the list doesn't have the day. */
  showDay: (title: string) => boolean;
};

type Props<Entry> = {
  ref?: Ref<DayListHandle>;
  sections: DaySection<Entry>[];
  /** Must return a memoized component, because the list may have thousands of rows. For the same reason, this function,
   * `getKey` and `getRowHeight` must not change between renders. */
  renderRow: (entry: Entry, indexInDay: number) => ReactElement;
  getKey: (entry: Entry, index: number) => string;
  /** Includes the gap below the row. */
  getRowHeight: (entry: Entry) => number;
  visibleDayStore?: VisibleDayStore;
  listHeader?: { element: ReactElement; height: number };
  emptyElement?: ReactElement | null;
  listFooter?: ReactElement | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  testID?: string;
};

/** After a jump to a day, smaller scroll movements than this don't change the visible day. */
const SCROLL_TOLERANCE = 4;

/** A long list of entries, grouped by day. It can jump to any day without rendering the days before it. */
export function DayList<Entry>({
  ref,
  sections,
  renderRow,
  getKey,
  getRowHeight,
  visibleDayStore,
  listHeader,
  emptyElement,
  listFooter,
  refreshControl,
  testID,
}: Props<Entry>) {
  const list = useRef<SectionList<Entry, DaySection<Entry>>>(null);
  /** The day to which the list has jumped, until the member scrolls on. It counts as the visible day even if it is too
   * close to the end of the list to reach the top. */
  const requestedDay = useRef<{ title: string; scrollOffset?: number }>(null);
  const listHeaderHeight = listHeader?.height ?? 0;
  const layout = useMemo(
    () => getDayLayout(sections, getRowHeight, listHeaderHeight),
    [sections, getRowHeight, listHeaderHeight],
  );

  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.getScrollResponder()?.scrollResponderScrollTo({ y: 0 }),
    showDay: (title) => {
      const sectionIndex = sections.findIndex((section) => section.title === title);
      if (sectionIndex < 0) return false;
      requestedDay.current = { title };
      visibleDayStore?.set(title);
      list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false });
      return true;
    },
  }));

  const updateVisibleDay = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const scrollOffset = nativeEvent.contentOffset.y;
    if (requestedDay.current) {
      // The first scroll event after the jump reports where the list has stopped.
      requestedDay.current.scrollOffset ??= scrollOffset;
      if (Math.abs(scrollOffset - requestedDay.current.scrollOffset) <= SCROLL_TOLERANCE) return;
      requestedDay.current = null;
    }
    visibleDayStore?.set(getDayAt(layout.days, scrollOffset + DAY_GAP));
  };

  const renderItem = useCallback(
    ({ item, index }: { item: Entry; index: number }) => renderRow(item, index),
    [renderRow],
  );
  const firstDay = sections[0]?.title;
  return (
    <SectionList
      ref={list}
      contentContainerStyle={styles.list}
      getItemLayout={(_, index) => layout.entries[index] ?? { index, length: 0, offset: layout.height }}
      initialNumToRender={2} // the header of the first day and one row; more rows follow a frame later
      keyExtractor={getKey}
      ListEmptyComponent={emptyElement}
      ListFooterComponent={listFooter}
      maxToRenderPerBatch={isTablet() ? 8 : 5}
      onScroll={updateVisibleDay}
      refreshControl={refreshControl}
      renderItem={renderItem}
      renderSectionHeader={({ section: { title } }) => (
        <View>
          {title === firstDay ? listHeader?.element : null}
          <DayHeader title={title} />
        </View>
      )}
      scrollEventThrottle={16}
      sections={sections}
      stickySectionHeadersEnabled={false}
      testID={testID}
      updateCellsBatchingPeriod={16} // short, so that rows are rendered before the member scrolls to them
      windowSize={5}
    />
  );
}

const styles = StyleSheet.create({ list: { ...readableWidth, flexGrow: 1, paddingHorizontal: 16 } });
