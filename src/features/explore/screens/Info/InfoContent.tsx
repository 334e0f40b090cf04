import type { ReactNode } from 'react';
import { Animated, ScrollView, View } from 'react-native';
import type { InfoType } from '@/foundation/store/messageInfo/reducer';
import { makeStyles } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { InfoBlock } from '../../components/InfoBlock/InfoBlock';

type Props = {
  texts: InfoType[];
  hasRegions: boolean;
  onRefresh: () => void;
  /** The choice of a facility. */
  children: ReactNode;
};

const FILTER_HEIGHT = 170;
const FILTER_HEIGHT_WITHOUT_REGION = 118;

/** Starts over after each loading, with the header where the new texts expect it. */
export function InfoContent({ texts, hasRegions, onRefresh, children }: Props) {
  const styles = useStyles();
  const lock = useHeaderImageLockAnimation();
  const [, , onScroll, coverHeight] = lock;
  const headerHeight = coverHeight + (hasRegions ? FILTER_HEIGHT : FILTER_HEIGHT_WITHOUT_REGION);
  return (
    <>
      {texts.length === 0 ? (
        <ScrollView contentContainerStyle={[styles.empty, { paddingTop: headerHeight }]}>
          <NoTexts />
        </ScrollView>
      ) : (
        <Animated.ScrollView
          contentContainerStyle={[styles.texts, { paddingTop: headerHeight }]}
          onScroll={onScroll}
          refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} progressViewOffset={headerHeight} />}
          scrollEventThrottle={16}
          tabIndex={0}
        >
          {texts.map((text, index) => (
            <View key={text.title} style={[styles.text, index === 0 && styles.first]}>
              <InfoBlock {...text} />
            </View>
          ))}
        </Animated.ScrollView>
      )}
      <ClubHeader lock={lock}>
        <View style={styles.filter}>{children}</View>
      </ClubHeader>
    </>
  );
}

function NoTexts() {
  const { t } = useTranslation();
  return (
    <MListEmptyCard
      placeholderTitle={t('groupActivity:noResultsFound')}
      placeholderSubTitle={t('groupActivity:noResultsSubText')}
      iconName="file-text"
    />
  );
}

/** In line with the club's logo and slogan. */
const SIDE_SPACE = 19;

const useStyles = makeStyles((colors) => ({
  empty: { flexGrow: 1 },
  texts: { paddingBottom: 16, paddingHorizontal: SIDE_SPACE },
  text: { paddingVertical: 16 },
  first: { marginTop: 28 },
  filter: { backgroundColor: colors.black[600], paddingHorizontal: SIDE_SPACE, paddingTop: 8 },
}));
