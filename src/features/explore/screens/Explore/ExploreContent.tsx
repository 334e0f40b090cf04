import { type ComponentProps, memo } from 'react';
import { useHeaderImageLockAnimation } from '@/ui-kit/util/useHeaderImageLockAnimation';
import { BelowHeader, ClubHeader } from '../../components/ClubHeader/ClubHeader';
import { TopGradient } from '../../components/TopGradient/TopGradient';
import { ExploreList } from './ExploreList';

type Props = Omit<ComponentProps<typeof ExploreList>, 'coverHeight' | 'onScroll' | 'scrollOffset'>;

/** The header of Explore, and the list that scrolls behind it. Remounted after each load, so that the page starts at
 * the top again. */
export const ExploreContent = memo(function ExploreContent(listProps: Props) {
  const headerAnimation = useHeaderImageLockAnimation();
  const [_imageOffset, _setHeaderHeight, onScroll, coverHeight, scrollOffset] = headerAnimation;
  return (
    <>
      <ClubHeader headerAnimation={headerAnimation} shading />
      <BelowHeader>
        <ExploreList {...listProps} coverHeight={coverHeight} onScroll={onScroll} scrollOffset={scrollOffset} />
      </BelowHeader>
      <TopGradient />
    </>
  );
});
