/*
 * Lays out the Info page once loading is over: the club header, then a scroll view with the
 * facility filter and the texts. Without texts, the place below the filter goes to an error card
 * or to the notice that there are none. One animation links both parts: the scroll view reports
 * its position through `onScroll`, and the header receives the whole animation.
 */
import { useScrollToTop } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import type { InfoType } from '@/foundation/store/messageInfo/reducer';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { BelowHeader, ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';
import { NoTexts } from '../../components/NoTexts/NoTexts';

type Props = {
  /**
   * Titles serve as React keys, so two texts in the list must not share one.
   */
  texts: InfoType[];
  /**
   * Read only while `texts` is empty. When a reload fails with texts on screen, `useInfoPage`
   * shows a toast instead.
   */
  hasFailed: boolean;
  onRefresh: () => void;
  /** The filter for choosing a facility. */
  children: ReactNode;
};

/** The header of the Info page, and the texts that scroll behind it. Remounted after each load, so that the page starts
 * at the top again. */
export function InfoContent({ texts, hasFailed, onRefresh, children }: Props) {
  const headerAnimation = useHeaderImageLockAnimation();
  // `coverHeight` is both the space above the content and the offset of the refresh indicator, so
  // that they start at the same height.
  const [_imageOffset, _setHeaderHeight, onScroll, coverHeight] = headerAnimation;
  const scrollViewRef = useRef<ScrollView>(null);
  // Lets a press on the tab that is already open scroll back to the top.
  useScrollToTop(scrollViewRef);
  return (
    <>
      <ClubHeader headerAnimation={headerAnimation} />
      <BelowHeader>
        <Animated.ScrollView
          ref={scrollViewRef}
          contentContainerStyle={[styles.texts, { paddingTop: coverHeight }]}
          onScroll={onScroll}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} progressViewOffset={coverHeight} />}
          scrollEventThrottle={16}
          tabIndex={0}
        >
          <View style={styles.filter}>{children}</View>
          {texts.map((text) => (
            <View key={text.title} style={styles.text}>
              <InfoBlock {...text} />
            </View>
          ))}
          {texts.length === 0 && (hasFailed ? <LoadErrorCard onTryAgain={onRefresh} /> : <NoTexts />)}
        </Animated.ScrollView>
      </BelowHeader>
    </>
  );
}

/** Aligns the texts with the club's logo and slogan. */
const SIDE_SPACE = 19;

/**
 * `flexGrow` stretches short content to the full height of the scroll view. The top padding is set
 * during render, because it depends on `coverHeight`.
 */
const styles = StyleSheet.create({
  texts: { flexGrow: 1, paddingBottom: 16, paddingHorizontal: SIDE_SPACE },
  text: { paddingVertical: 16 },
  filter: { paddingBottom: 12, paddingTop: 8 },
});
