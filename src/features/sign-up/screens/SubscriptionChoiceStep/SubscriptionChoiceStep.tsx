import { useCallback, useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { setSelectedSubscription } from '@/features/accounts/store/subscription/actions';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { column } from '@/ui-kit/util/readableWidth';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';
import { SubscriptionRow } from './SubscriptionRow';
import { useSubscriptionList } from './useSubscriptionList';

type Props = StepProps & {
  /** Leaves the memberships of one category. */
  webCategoryId?: number;
  setTitleText: (title?: string) => void;
};

/** Asks which membership it is to be. */
export function SubscriptionChoiceStep({ activeTabIndex, setActiveTabIndex, webCategoryId, setTitleText }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isSingleList, categoryName, groups, isLoading, hasFailed, load } = useSubscriptionList(webCategoryId);
  const confirmed = useAppSelector((state) => state.subscription.selectedSubscription);
  const [picked, setPicked] = useState<SubscriptionProduct | null>(confirmed);
  const pickedId = picked?.id;

  useEffect(() => setTitleText(categoryName), [setTitleText, categoryName]);

  const press = useCallback(
    (product: SubscriptionProduct) => {
      if (product.id === pickedId) setPicked(null);
      else if (isSingleList && product.allowedToOrder === false)
        showToast(t('subscription:notEligibleForSubscription'), 'error');
      else setPicked(product);
    },
    [pickedId, isSingleList, showToast, t],
  );

  const next = () => {
    if (!picked) return;
    dispatch(setSelectedSubscription(picked));
    setActiveTabIndex(activeTabIndex + 1);
  };

  if (isLoading) return <LoadingCard text={t('subscription:loading')} />;
  if (hasFailed) return <FailedCard onTryAgain={load} />;
  if (groups.length === 0) {
    return (
      <MListEmptyCard
        iconName="file-text"
        placeholderTitle={t('subscription:noSubscriptionsFound')}
        placeholderSubTitle={t('subscription:noSubscriptionsAvailable')}
      />
    );
  }
  return (
    <>
      <SectionList
        sections={groups}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section: { title } }) => (title ? <SectionTitle title={title} /> : null)}
        renderItem={({ item }) => (
          <SubscriptionRow product={item} isPicked={item.id === pickedId} onPress={press} onPick={setPicked} />
        )}
        ItemSeparatorComponent={Gap}
        SectionSeparatorComponent={Gap}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <StepFooter disabled={!picked} onPressNext={next} />
    </>
  );
}

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  list: { ...column, paddingHorizontal: 24 },
  gap: { height: 12 },
});
