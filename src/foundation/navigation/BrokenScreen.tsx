/*
 * Shows a failure card that can retry, with a way back in the header only if there is a previous
 * screen.
 */
import { FailedCard } from '@/ui-kit/pages/Page/FailedCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { useAppNavigation } from './useAppNavigation';

export default function BrokenScreen({ onTryAgain }: { onTryAgain: () => void }) {
  const { canGoBack } = useAppNavigation();
  return (
    <Page header={{ isBackContain: canGoBack() }}>
      <FailedCard onTryAgain={onTryAgain} />
    </Page>
  );
}
