/*
 * Renders what two hooks prepare: `useMySubscriptions` holds the groups, the loading state, the
 * menu and the dialogs, and `useGetSubscriptionProps` turns each subscription into the props of
 * its card. A press on a card's menu button calls `openMenu`, which remembers the subscription and
 * opens the drawer. Choosing an entry only closes the drawer, and its `onModalHide` then runs the
 * action.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MPaymentCertificateMessageModal } from '@/ui-kit/dialogs/MPaymentCertificateMessageModal/MPaymentCertificateMessageModal';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { MSubscription } from '../../components/MSubscription/MSubscription';
import { SectionHeading } from '../../components/SectionHeading/SectionHeading';
import { useGetSubscriptionProps } from './useGetSubscriptionProps';
import { useMySubscriptions } from './useMySubscriptions';

/** Lists the member's subscriptions by status. Each subscription has a menu with the possible actions, such as signing
 * the contract. */
export function MySubscriptions() {
  const { t } = useTranslation();
  const { isLoading, groups, bankPageProps, ...screen } = useMySubscriptions();
  const getSubscriptionProps = useGetSubscriptionProps();
  // The bank page replaces the whole list while direct debit is being registered. This return has
  // to stay below the hooks, because React needs the same hooks in the same order on each render.
  if (bankPageProps) return <BankPage {...bankPageProps} />;

  // The error is checked before the empty list. `hasFailed` is true only if there are no
  // subscriptions, so in the other order a failed request would look like a member without
  // subscriptions.
  const renderContent = () => {
    if (screen.hasFailed) return <LoadErrorCard onTryAgain={screen.load} />;
    if (groups.length === 0)
      return (
        <MListEmptyCard
          iconName="shopping-bag"
          iconSize={80}
          placeholderTitle={t('profilePage:emptySubscriptionsTitle').toUpperCase()}
          placeholderSubTitle={t('profilePage:emptySubscriptionsDescription')}
        />
      );
    // `index` restarts in each section, so with two subscriptions in the first group and one in
    // the second, the cards get the numbers 1, 2 and 1.
    return (
      <SectionList
        contentContainerStyle={styles.list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <MSubscription
            {...getSubscriptionProps(item)}
            index={index + 1}
            onPressActionMenu={() => screen.openMenu(item)}
          />
        )}
        renderSectionHeader={({ section }) => (
          <View style={styles.heading}>
            <SectionHeading title={t(section.title)} />
          </View>
        )}
        sections={groups}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
      />
    );
  };
  return (
    <Page title={t('common:mySubscriptions')} isLoading={isLoading} loadingText={t('subscription:loading')}>
      {renderContent()}
      <MBottomDrawer {...screen.menu} isSelectable heading={t('subscription:manageSubscription')} />
      <MPaymentCertificateMessageModal {...screen.certificateMessage} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { ...readableWidth, gap: 12, paddingBottom: 24, paddingHorizontal: 16 },
  heading: { paddingTop: 12 },
});
