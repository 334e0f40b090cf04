import { lazy, type ReactNode, Suspense } from 'react';
import { PageSession } from '../store/PageSession';
import { ErrorHandler } from '../util/ErrorHandler';

const ScreenErrorPage = lazy(() => import('./ScreenErrorPage'));

/** Wraps each screen. If rendering the screen fails, only this screen shows an error, and the member can still go back
 * or open another tab. After a logout or a change to another club, the screen can't dispatch anything any more. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorHandler
      renderFailure={(retry, failureCount) => (
        <Suspense fallback={null}>
          <ScreenErrorPage hasFailedAgain={failureCount > 1} onTryAgain={retry} />
        </Suspense>
      )}
    >
      <PageSession>{children}</PageSession>
    </ErrorHandler>
  );
}
