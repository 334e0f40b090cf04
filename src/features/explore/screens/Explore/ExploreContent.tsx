import { type ComponentProps, memo } from 'react';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { BelowHeader, ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { TopShade } from '../../components/TopGradient/TopGradient';
import { ExploreList } from './ExploreList';

type Props = Omit<ComponentProps<typeof ExploreList>, 'coverHeight' | 'onScroll' | 'scrolled'>;

/** Starts over after each loading, with the header where the new list expects it. */
export const ExploreContent = memo(function ExploreContent(list: Props) {
  const lock = useHeaderImageLockAnimation();
  const [, , onScroll, coverHeight, scrolled] = lock;
  return (
    <>
      <ClubHeader lock={lock} shading />
      <BelowHeader>
        <ExploreList {...list} coverHeight={coverHeight} onScroll={onScroll} scrolled={scrolled} />
      </BelowHeader>
      <TopShade />
    </>
  );
});
