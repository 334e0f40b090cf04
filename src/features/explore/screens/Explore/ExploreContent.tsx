import type { ComponentProps } from 'react';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { TopShade } from '../../components/TopShade/TopShade';
import { ExploreList } from './ExploreList';

type Props = Omit<ComponentProps<typeof ExploreList>, 'coverHeight' | 'onScroll'>;

/** Starts over after each loading, with the header where the new list expects it. */
export function ExploreContent(list: Props) {
  const lock = useHeaderImageLockAnimation();
  const [, , onScroll, coverHeight] = lock;
  return (
    <>
      <ExploreList {...list} coverHeight={coverHeight} onScroll={onScroll} />
      <ClubHeader lock={lock} shading />
      <TopShade />
    </>
  );
}
