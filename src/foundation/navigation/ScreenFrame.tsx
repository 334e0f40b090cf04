import type { ReactNode } from 'react';
import { FailedCard } from '@/ui-kit/pages/Page/FailedCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { ErrorHandler } from '../util/ErrorHandler';
import { useAppNavigation } from './useAppNavigation';

/** A screen that breaks while it is drawn ends alone: the way back and the other tabs stay. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return <ErrorHandler renderFailure={(startOver) => <BrokenScreen onTryAgain={startOver} />}>{children}</ErrorHandler>;
}

function BrokenScreen({ onTryAgain }: { onTryAgain: () => void }) {
  const { canGoBack } = useAppNavigation();
  return (
    <Page header={{ isBackContain: canGoBack() }}>
      <FailedCard onTryAgain={onTryAgain} />
    </Page>
  );
}
