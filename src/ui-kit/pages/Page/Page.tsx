import type { ComponentProps, ReactNode } from 'react';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { PageHeader } from '../PageHeader/PageHeader';
import { LoadingCard } from './LoadingCard';
import { PageFooter } from './PageFooter';
import { PageFrame, type PageFrameProps } from './PageFrame';

type Props = PageFrameProps & {
  title?: string;
  /** Called by the back button, which returns to the previous page by default. */
  onPressBack?: () => void;
  /** More props for the header. They override the page's own. */
  header?: ComponentProps<typeof PageHeader>;
  /** Shows a spinner instead of the content. The back button stays. */
  isLoading?: boolean;
  loadingText?: string;
  footer?: ReactNode;
};

/** A page with a title, a back button, its content and a footer for the main buttons. Put the content into a
 * `PageScrollView`, unless it is a list, which scrolls by itself. */
export function Page({
  title,
  onPressBack,
  header,
  isLoading = false,
  loadingText,
  footer,
  children,
  ...frameProps
}: Props) {
  const { goBack } = useAppNavigation();
  return (
    <PageFrame {...frameProps}>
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
