/*
 * Lists the groups of web categories below the club header, with the notices as the list's own
 * header so that they scroll along. Scroll events go up through `onScroll`, while `scrollOffset`
 * comes down and lets `useKeepCardsInPlace` correct the position when the notices grow or shrink.
 * Without any group, the list shows an error card or an empty state instead.
 */
import { useScrollToTop } from '@react-navigation/native';
import { memo, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type SectionList,
  StyleSheet,
  View,
} from 'react-native';
import type { WebCategory } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getScreenHeight } from '@/ui-kit/util/screen';
import { useWebCategoryPress } from '../../useWebCategoryPress';
import { ExploreEntry } from './ExploreEntry';
import { ExploreNotices, type ExploreNoticesProps } from './ExploreNotices';
import { noScrollAnchoring, useKeepCardsInPlace } from './useKeepCardsInPlace';

type Props = {
  hasFailed: boolean;
  /**
   * A group with a null title is shown without a heading. Groups without categories must be left
   * out by the caller, because a section counts as content and would suppress the empty state.
   */
  sections: { title: string | null; data: WebCategory[] }[];
  notices: ExploreNoticesProps;
  /**
   * Height of the header that covers the top of the list. It pads the content and moves the
   * refresh spinner down, so that neither starts behind the cover.
   */
  coverHeight: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  scrollOffset: Animated.Value;
  onRefresh: () => void;
};

const SPACE_UNDER_COVER = 5;
/**
 * About one event per frame at 60 frames per second, so that the header animation can follow the
 * finger.
 */
const SCROLL_EVENT_MS = 16;

export const ExploreList = memo(function ExploreList({
  hasFailed,
  sections,
  notices,
  coverHeight,
  onScroll,
  scrollOffset,
  onRefresh,
}: Props) {
  const pressWebCategory = useWebCategoryPress();
  const listRef = useRef<SectionList<WebCategory>>(null);
  // The first layout just records the height. If the notices later grow from 80 to 120 while the
  // list is at offset 300, it scrolls to 340.
  const keepCardsInPlace = useKeepCardsInPlace(listRef, scrollOffset);
  // Pressing the tab that is already active scrolls this list to the top.
  useScrollToTop(listRef);
  // `refreshing` stays false because Explore shows its own loading page during a load. The error
  // card needs an empty list as well as a failure, so categories that are still there stay visible
  // after a failed reload. Keys are positions within a group and not category ids, so a card is
  // reused for whichever category takes its place.
  return (
    <Animated.SectionList
      ref={listRef}
      contentContainerStyle={[styles.content, { paddingTop: coverHeight + SPACE_UNDER_COVER }]}
      initialNumToRender={3}
      keyExtractor={(_, index) => String(index)}
      ListEmptyComponent={hasFailed ? <LoadError onRetry={onRefresh} /> : <NoCategories />}
      ListHeaderComponent={
        <View onLayout={keepCardsInPlace}>
          <ExploreNotices {...notices} />
        </View>
      }
      onScroll={onScroll}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} progressViewOffset={coverHeight} />}
      renderItem={({ item, index }) => <ExploreEntry item={item} index={index} onPress={pressWebCategory} />}
      renderSectionHeader={({ section }) => <GroupTitle title={section.title} />}
      scrollEventThrottle={SCROLL_EVENT_MS}
      sections={sections}
      showsVerticalScrollIndicator={false}
      stickySectionHeadersEnabled={false}
      style={styles.list}
      testID={getTestID('explore_section_list')}
    />
  );
});

function GroupTitle({ title }: { title: string | null }) {
  return title ? (
    <LightText
      accessibilityRole="header"
      type="primarySmBoldUpper"
      numberOfLines={1}
      style={styles.groupTitle}
      title={title}
    />
  ) : null;
}

function LoadError({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.failure}>
      <LoadErrorCard onTryAgain={onRetry} />
    </View>
  );
}

function NoCategories() {
  const { t } = useTranslation();
  // The height follows the screen: 0.45 of a screen 800 high gives 360.
  return (
    <View style={{ height: getScreenHeight() * 0.45 }}>
      <MListEmptyCard
        placeholderTitle={t('explorePage:emptyWebCategoriesTitle')}
        placeholderSubTitle={t('explorePage:emptyWebCategoriesSubTitle')}
        iconName="file-text"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { ...noScrollAnchoring, flex: 1 },
  content: { paddingBottom: 24, paddingHorizontal: 15 },
  failure: { height: 300 },
  groupTitle: { marginVertical: 18 },
});
