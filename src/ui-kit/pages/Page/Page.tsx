import type { ComponentProps, ReactNode } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { PageHeader } from '../PageHeader/PageHeader';
import { LoadingCard } from './LoadingCard';
import { PageFooter } from './PageFooter';
import { PageFrame, type PageFrameProps } from './PageFrame';

type Props = PageFrameProps & {
  title?: string;
  /** Leaves the page as it was entered, unless said otherwise. */
  onPressBack?: () => void;
  /** What else the header shows. */
  header?: ComponentProps<typeof PageHeader>;
  /** A turning icon takes the content's place; the way back stays. */
  isLoading?: boolean;
  loadingText?: string;
  footer?: ReactNode;
};

/** A page with a title, a way back, what it holds and its main buttons. A form stands in a `PageForm`; a list scrolls by
 * itself. */
export function Page({
  title,
  onPressBack,
  header,
  isLoading = false,
  loadingText,
  footer,
  children,
  ...frame
}: Props) {
  const { goBack } = useAppNavigation();
  return (
    <PageFrame {...frame}>
      <PageHeader
        title={title}
        isTitleBold
        titleFullWidth
        color="transparent"
        isBackContain
        onPressBack={onPressBack ?? goBack}
        {...header}
      />
      {isLoading ? <LoadingCard text={loadingText} /> : children}
      {footer ? <PageFooter>{footer}</PageFooter> : null}
    </PageFrame>
  );
}
