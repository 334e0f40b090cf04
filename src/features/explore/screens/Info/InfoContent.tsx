import { useScrollToTop } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import type { InfoType } from '@/foundation/store/messageInfo/reducer';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { BelowHeader, ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';
import { NoTexts } from '../../components/NoTexts/NoTexts';

type Props = {
  texts: InfoType[];
  hasFailed: boolean;
  onRefresh: () => void;
  /** The choice of a facility. */
  children: ReactNode;
};

/** Starts over after each loading, with the header where the new texts expect it. */
export function InfoContent({ texts, hasFailed, onRefresh, children }: Props) {
  const lock = useHeaderImageLockAnimation();
  const [, , onScroll, coverHeight] = lock;
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  return (
    <>
      <ClubHeader lock={lock} />
      <BelowHeader>
        <Animated.ScrollView
          ref={page}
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
          {texts.length === 0 && (hasFailed ? <FailedCard onTryAgain={onRefresh} /> : <NoTexts />)}
        </Animated.ScrollView>
      </BelowHeader>
    </>
  );
}

/** In line with the club's logo and slogan. */
const SIDE_SPACE = 19;

const styles = StyleSheet.create({
  texts: { flexGrow: 1, paddingBottom: 16, paddingHorizontal: SIDE_SPACE },
  text: { paddingVertical: 16 },
  filter: { paddingBottom: 12, paddingTop: 8 },
});
