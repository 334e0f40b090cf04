import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEADER_MAX_HEIGHT } from '@/foundation/config/constants';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { TopShade } from '../../components/TopShade/TopShade';
import { ExploreList } from './ExploreList';

type Props = { hasFailed: boolean } & Pick<ComponentProps<typeof ExploreList>, 'sections' | 'notices' | 'onRefresh'>;

/** Starts over after each loading, with the header where the new list expects it. */
export function ExploreContent({ hasFailed, ...list }: Props) {
  const lock = useHeaderImageLockAnimation();
  const [, , onScroll, coverHeight] = lock;
  return (
    <>
      {hasFailed ? <Failure /> : <ExploreList {...list} coverHeight={coverHeight} onScroll={onScroll} />}
      <ClubHeader lock={lock} shading />
      <TopShade />
    </>
  );
}

function Failure() {
  const { t } = useTranslation();
  return (
    <View style={styles.failure}>
      <MListEmptyCard
        placeholderTitle={t('common:somethingWentWrong')}
        placeholderSubTitle={t('common:pleaseTryAgainLater')}
        iconName="frown"
        iconSize={80}
      />
    </View>
  );
}

const styles = StyleSheet.create({ failure: { flex: 1, paddingTop: HEADER_MAX_HEIGHT } });
