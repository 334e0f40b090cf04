/*
 * Shows the member's value cards, a load error or an empty state, as decided by the data from
 * `useMyValueCards`. Both the retry button and the pull gesture call the same `load`. The empty
 * state links to the shop only if `openShop` exists.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { PullToRefresh } from '@/ui-kit/pages/PullToRefresh/PullToRefresh';
import { MMyValueCards } from '../../components/MMyValueCards/MMyValueCards';
import { useMyValueCards } from './useMyValueCards';

export function MyValueCards() {
  const { t } = useTranslation();
  const { isLoading, hasFailed, load, valueCards, valueCardProducts, openShop } = useMyValueCards();
  // Only one of the three blocks appears at a time, because `hasFailed` requires an empty list. If
  // a reload fails while two cards are in the store, those two stay visible. `refreshing` is fixed
  // at false, since progress is passed to `Page` through `isLoading`.
  return (
    <Page title={t('profilePage:myValueCards')} isLoading={isLoading} loadingText={t('subscription:loading')}>
      {hasFailed && <LoadErrorCard onTryAgain={load} />}
      {!hasFailed && valueCards.length === 0 && (
        <MListEmptyCard
          placeholderTitle={t('profilePage:emptyValueCardsTitle')}
          placeholderSubTitle={t('profilePage:emptyValueCardsDescription')}
          iconName="gift"
          iconSize={80}
          linkButton={openShop && t('profilePage:purchaseValueCard')}
          linkButtonAction={openShop}
        />
      )}
      {valueCards.length > 0 && (
        <PageScrollView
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
        </PageScrollView>
      )}
    </Page>
  );
}
