/*
 * Shows one row per membership filter and opens a separate screen for choosing its value. Choices
 * are kept in the store while the member moves between these screens, and the list doesn't adopt a
 * new one from there. Pressing the results button copies them into the route parameters of the
 * list, which is where the list reads its category and payment plan. Closing goes back to the list
 * without passing the choices on.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { getCustomerTypes } from '@/features/accounts/store/customer/operations';
import { resetSubscriptionFilters } from '@/features/accounts/store/subscription/actions';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MFilterCategory } from '@/ui-kit/choices/MFilterCategory/MFilterCategory';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { MLabelBlockWIcon } from '@/ui-kit/text/MLabelBlockWIcon/MLabelBlockWIcon';
import { useHardwareBack } from '@/ui-kit/util/useHardwareBack';
import { useSubscriptionFilters } from '../../useSubscriptionFilters';

/** The filters for the list of memberships. They take effect when the member opens the results. */
export function SubscriptionFilter() {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { webCategoryId, title } = useRouteParams('SubscriptionFilter');
  // These three are the pending choices. They are read here only to be handed over by
  // `showResults`; the rows get their current values from `useSubscriptionFilters`.
  const customerType = useAppSelector((state) => state.subscription.selectedCustomerType);
  const category = useAppSelector((state) => state.subscription.selectedSubscriptionCategory);
  const paymentPlan = useAppSelector((state) => state.subscription.selectedPaymentPlan);
  const filters = useSubscriptionFilters();

  useEffect(() => {
    void dispatch(getCustomerTypes());
  }, [dispatch]);

  // Shared by the header's close button and the hardware back button, so both leave in the same
  // way. The category and title are passed along so that the list keeps its context.
  const close = useCallback(() => navigate('Subscription', { webCategoryId, title }), [navigate, webCategoryId, title]);
  useHardwareBack(close);

  // The store uses null for a filter without a choice, while the route parameters are optional,
  // hence the change to undefined. With only a payment plan chosen, the other two parameters are
  // undefined.
  const showResults = () =>
    navigate('Subscription', {
      webCategoryId,
      title,
      selectedCustomerType: customerType ?? undefined,
      selectedSubscriptionCategory: category ?? undefined,
      selectedPaymentPlan: paymentPlan ?? undefined,
    });

  return (
    <Page
      header={{
        isBackContain: false,
        isCloseContain: true,
        onPressClose: close,
        isFilterResetContain: true,
        // Works on the store and stays on this screen. The list compares its route parameters with
        // the store and drops a category or payment plan that is empty there, so a reset doesn't
        // depend on the results button.
        reset: () => dispatch(resetSubscriptionFilters()),
      }}
      footer={<MButton buttonType="large_contained" onPress={showResults} title={t('subscription:filterResults')} />}
    >
      <PageScrollView>
        {filters.map(({ name, title: label, note, icon, caption, selected }) => (
          <View key={name} style={{ gap: 12 }}>
            <MLabelBlockWIcon
              primaryLabel={label.toUpperCase()}
              primaryColor={gray[100]}
              secondaryLabel={note}
              secondaryColor={gray[100]}
              icon={icon}
            />
            <MFilterCategory
              filterType={caption}
              getAllGroupActivitiesSuccess // despite its name, enables the row
              onPress={() => navigate('SubscriptionFilterOptions', { filter: name })}
              selectedFilter={[selected?.name ?? t('subscription:select')]}
            />
          </View>
        ))}
      </PageScrollView>
    </Page>
  );
}
