import { lazy, type ReactNode, Suspense } from 'react';
import { PageSession } from '../store/PageSession';
import { ErrorHandler } from '../util/ErrorHandler';

const BrokenScreen = lazy(() => import('./ScreenErrorPage'));

/** A screen that breaks while it is drawn ends alone: the way back and the other tabs stay. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorHandler
      renderFailure={(startOver, times) => (
        <Suspense fallback={null}>
          <BrokenScreen hasBrokenAgain={times > 1} onTryAgain={startOver} />
        </Suspense>
      )}
    >
      <PageSession>{children}</PageSession>
    </ErrorHandler>
  );
}
