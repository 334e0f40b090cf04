import { restartApp } from '@/platform/restart';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { useTranslation } from '../util/translator';
import { useAppNavigation } from './useAppNavigation';

type Props = { onTryAgain: () => void; hasBrokenAgain: boolean };

export default function BrokenScreen({ onTryAgain, hasBrokenAgain }: Props) {
  const { canGoBack } = useAppNavigation();
  const { t } = useTranslation();
  return (
    <Page header={{ isBackContain: canGoBack() }}>
      {hasBrokenAgain ? (
        <FailedCard buttonLabel={t('common:restart')} onTryAgain={restartApp} />
      ) : (
        <FailedCard onTryAgain={onTryAgain} />
      )}
    </Page>
  );
}
