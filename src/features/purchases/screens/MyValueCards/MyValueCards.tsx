import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MMyValueCards } from '../../components/MMyValueCards/MMyValueCards';
import { useMyValueCards } from './useMyValueCards';

/** What is left on the member's cards, and until when. */
export function MyValueCards() {
  const { t } = useTranslation();
  const { isLoading, hasFailed, load, valueCards, valueCardProducts, buy } = useMyValueCards();
  return (
    <Page title={t('profilePage:myValueCards')} isLoading={isLoading} loadingText={t('subscription:loading')}>
      {hasFailed && <FailedCard onTryAgain={load} />}
      {!hasFailed && valueCards.length === 0 && (
        <MListEmptyCard
          placeholderTitle={t('profilePage:emptyValueCardsTitle')}
          placeholderSubTitle={t('profilePage:emptyValueCardsDescription')}
          iconName="gift"
          iconSize={80}
          linkButton={buy && t('profilePage:purchaseValueCard')}
          linkButtonAction={buy}
        />
      )}
      {valueCards.length > 0 && (
        <PageForm
          refreshControl={<PullToRefresh refreshing={false} onRefresh={load} />}
          showsVerticalScrollIndicator={false}
          tabIndex={0}
        >
          <MMyValueCards
            valueCards={valueCards}
            valueCardProducts={valueCardProducts}
            title={t('profilePage:activeValueCards')}
            hasTitleIcon={false}
          />
        </PageForm>
      )}
    </Page>
  );
}
