/*
 * Lists the memberships on offer, grouped under category titles or as one untitled group, and lets
 * the applicant select one. `useSubscriptionList` loads the groups and reports loading and
 * failure, which decide whether a placeholder or the list appears. The selection is local state
 * that the rows change in two ways: by toggling in the list, or by reporting the outcome from the
 * description page. Only Next writes it to the store and moves to the following step.
 */
import { useCallback, useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { setSelectedSubscription } from '@/features/accounts/store/subscription/actions';
import type { SubscriptionProduct } from '@/foundation/models/records';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';
import { SubscriptionRow } from './SubscriptionRow';
import { useSubscriptionList } from './useSubscriptionList';

type Props = StepProps & {
  /** Shows only the memberships of this category. */
  webCategoryId?: number;
  /** Receives the name of the category that the list is filtered by. It becomes the page's title. */
  setTitleText: (title?: string) => void;
};

export function SubscriptionChoiceStep({ activeTabIndex, setActiveTabIndex, webCategoryId, setTitleText }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const { isSingleList, categoryName, groups, isLoading, hasFailed, load } = useSubscriptionList(webCategoryId);
  const previousSelection = useAppSelector((state) => state.subscription.selectedSubscription);
  // Starts from the membership in the store, so an applicant who comes back to this step finds the
  // earlier choice still selected.
  const [selectedProduct, setSelectedProduct] = useState<SubscriptionProduct | null>(previousSelection);
  // Rows are matched by id, because a reloaded list can contain a different object for the same
  // membership.
  const selectedId = selectedProduct?.id;

  // Runs again when the filter changes. Without a category the name is undefined, which the parent
  // receives too, so an old title doesn't linger.
  useEffect(() => setTitleText(categoryName), [setTitleText, categoryName]);

  // Memoized because `SubscriptionRow` skips rendering while its props are unchanged. A new
  // selection still creates a new callback, since toggling compares with `selectedId`.
  const toggleProduct = useCallback(
    (product: SubscriptionProduct) => {
      // Deselecting is checked first, so a membership that was selected earlier can be removed
      // even if it may not be ordered.
      if (product.id === selectedId) setSelectedProduct(null);
      // Checked here only if the list shows a single category. Otherwise, only the page with the full description
      // checks it.
      else if (isSingleList && product.allowedToOrder === false)
        showToast(t('subscription:notEligibleForSubscription'), 'error');
      else setSelectedProduct(product);
    },
    [selectedId, isSingleList, showToast, t],
  );

  const next = () => {
    if (!selectedProduct) return;
    dispatch(setSelectedSubscription(selectedProduct));
    setActiveTabIndex(activeTabIndex + 1);
  };

  // The order matters: the groups can also be empty during loading or after a failure, so an empty
  // list means that nothing is on offer only once both are ruled out.
  if (isLoading) return <LoadingCard text={t('subscription:loading')} />;
  if (hasFailed) return <LoadErrorCard onTryAgain={load} />;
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
          <SubscriptionRow
            product={item}
            isSelected={item.id === selectedId}
            onPress={toggleProduct}
            onSelect={setSelectedProduct}
          />
        )}
        ItemSeparatorComponent={Gap}
        SectionSeparatorComponent={Gap}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <StepFooter disabled={!selectedProduct} onPressNext={next} />
    </>
  );
}

/**
 * Defined outside the component so that its identity stays the same. A component created during
 * each render would make React remount the separators.
 */
function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  list: { ...readableWidth, paddingHorizontal: 24 },
  gap: { height: 12 },
});
