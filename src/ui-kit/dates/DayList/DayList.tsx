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
import { column } from '@/ui-kit/util/readableWidth';
import { DayHeader } from './DayHeader';
import { DAY_GAP, getDayAt, getDayLayout } from './getDayLayout';
import type { DayInSight } from './visibleDay';

export type DayListHandle = {
  scrollToTop: () => void;
  /** Puts a day at the top; false when the list does not have it. */
  showDay: (title: string) => boolean;
};

type Props<Entry> = {
  ref?: Ref<DayListHandle>;
  sections: DaySection<Entry>[];
  /** These three must stay the same between drawings, and draw memoized rows: the list may have thousands. */
  renderRow: (entry: Entry, indexInDay: number) => ReactElement;
  getKey: (entry: Entry, index: number) => string;
  /** With the gap below it. */
  getRowHeight: (entry: Entry) => number;
  dayInSight?: DayInSight;
  /** Stands above the first day. */
  lead?: { element: ReactElement; height: number };
  /** Takes the place of the days while there are none. */
  empty?: ReactElement | null;
  /** Stands below the last day. */
  end?: ReactElement | null;
  refreshControl?: ReactElement<RefreshControlProps>;
  testID?: string;
};

/** Around a place to which the list jumped, it counts as being there. */
const SLACK = 4;

/** A long list by day that jumps to any of them at once. */
export function DayList<Entry>({
  ref,
  sections,
  renderRow,
  getKey,
  getRowHeight,
  dayInSight,
  lead,
  empty,
  end,
  refreshControl,
  testID,
}: Props<Entry>) {
  const list = useRef<SectionList<Entry, DaySection<Entry>>>(null);
  /** The day that was asked for last. Near the end of the list it cannot reach the top, and is in sight all the same. */
  const asked = useRef<{ title: string; place?: number }>(null);
  const leadHeight = lead?.height ?? 0;
  const layout = useMemo(() => getDayLayout(sections, getRowHeight, leadHeight), [sections, getRowHeight, leadHeight]);

  useImperativeHandle(ref, () => ({
    scrollToTop: () => list.current?.getScrollResponder()?.scrollResponderScrollTo({ y: 0 }),
    showDay: (title) => {
      const sectionIndex = sections.findIndex((section) => section.title === title);
      if (sectionIndex < 0) return false;
      asked.current = { title };
      dayInSight?.set(title);
      list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false });
      return true;
    },
  }));

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.y;
    if (asked.current) {
      asked.current.place ??= place;
      if (Math.abs(place - asked.current.place) <= SLACK) return;
      asked.current = null;
    }
    dayInSight?.set(getDayAt(layout.days, place + DAY_GAP));
  };

  const renderItem = useCallback(
    ({ item, index }: { item: Entry; index: number }) => renderRow(item, index),
    [renderRow],
  );
  const first = sections[0]?.title;
  return (
    <SectionList
      ref={list}
      contentContainerStyle={styles.list}
      getItemLayout={(_, index) => layout.entries[index] ?? { index, length: 0, offset: layout.height }}
      initialNumToRender={2} // the name of the day and a card; the next ones come a frame later
      keyExtractor={getKey}
      ListEmptyComponent={empty}
      ListFooterComponent={end}
      maxToRenderPerBatch={isTablet() ? 8 : 5}
      onScroll={followScroll}
      refreshControl={refreshControl}
      renderItem={renderItem}
      renderSectionHeader={({ section: { title } }) => (
        <View>
          {title === first ? lead?.element : null}
          <DayHeader title={title} />
        </View>
      )}
      scrollEventThrottle={16}
      sections={sections}
      stickySectionHeadersEnabled={false}
      testID={testID}
      updateCellsBatchingPeriod={16} // the rows come before the finger does
      windowSize={5}
    />
  );
}

const styles = StyleSheet.create({ list: { ...column, flexGrow: 1, paddingHorizontal: 16 } });
