import { restartApp } from '@/platform/restart';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { useTranslation } from '../util/translator';
import { useAppNavigation } from './useAppNavigation';

type Props = { onTryAgain: () => void; hasFailedAgain: boolean };

/** Shown instead of a screen that failed to render. After a second failure it offers to restart the app. */
export default function ScreenErrorPage({ onTryAgain, hasFailedAgain }: Props) {
  const { canGoBack } = useAppNavigation();
  const { t } = useTranslation();
  return (
    <Page header={{ isBackContain: canGoBack() }}>
      {hasFailedAgain ? (
        <LoadErrorCard buttonLabel={t('common:restart')} onTryAgain={restartApp} />
      ) : (
        <LoadErrorCard onTryAgain={onTryAgain} />
      )}
    </Page>
  );
}
