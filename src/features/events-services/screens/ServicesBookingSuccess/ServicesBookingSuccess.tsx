/*
 * Puts together the page that follows a purchase: the booked times or a substitute for them, two
 * footer buttons and a result dialog on top. `useServicesBookingSuccess` loads the order and owns
 * the dialog and calendar state. The footer and the dialog don't depend on the order, so the
 * member can open the receipt or leave even if it can't be loaded.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { getTestID } from '@/ui-kit/util/a11y';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { BookedTime } from './BookedTime';
import { BookingResultDialog } from './BookingResultDialog';
import { useServicesBookingSuccess } from './useServicesBookingSuccess';

/** The result page after a purchase of services. Says whether it succeeded, and lists the booked times. */
export function ServicesBookingSuccess() {
  const { t } = useTranslation();
  const booking = useServicesBookingSuccess();
  const { items, itemIdsInCalendar, getLocation, addToCalendar, isPaidLater, hasPurchaseFailed } = booking;

  // Picks the content by what is known about the order. Loaded items come first, so they are shown
  // even if a later request fails.
  const renderContent = () => {
    if (items)
      return (
        <ScrollView contentContainerStyle={styles.times}>
          {items.map((item, index) => (
            <BookedTime
              key={item.id}
              item={item}
              location={getLocation(item)}
              isInCalendar={itemIdsInCalendar.includes(item.id)}
              onAddToCalendar={() => void addToCalendar(item)}
              isLast={index === items.length - 1}
            />
          ))}
        </ScrollView>
      );
    // There is an order id but no matching order in the store, so loading it again can help.
    if (booking.canLoadOrder) return <LoadErrorCard onTryAgain={booking.loadOrder} />;
    // Without an order id there is nothing to load or retry, so only the outcome of the purchase
    // is shown.
    return (
      <MListEmptyCard
        iconName={hasPurchaseFailed ? 'frown' : 'check'}
        placeholderTitle={t(hasPurchaseFailed ? 'subscription:paymentError' : 'subscription:paymentSucceeded')}
      />
    );
  };
  // The header has no back button, in line with the phone's back button, which the hook ignores.
  // Both "return to menu" and the dialog's "explore more" go home and clear the cart, whereas
  // leaving after a failure keeps the cart.
  return (
    <Page
      title={t('services:services')}
      header={{ isBackContain: false }}
      isLoading={booking.isLoading}
      loadingText={t('subscription:loading')}
      footer={
        <>
          <MButton
            buttonType="large_contained"
            title={t(isPaidLater ? 'subscription:viewConfirmation' : 'services:viewReceipt')}
            onPress={booking.openReceipt}
            testID={getTestID('view_receipt_or_confirmation_button')}
          />
          <MButton buttonType="large_outlined" title={t('services:returnToMenu')} onPress={booking.leaveAndClearCart} />
        </>
      }
    >
      {renderContent()}
      <BookingResultDialog
        isOpen={booking.isDialogOpen}
        hasPurchaseFailed={hasPurchaseFailed}
        isPaidLater={isPaidLater}
        onClose={booking.closeDialog}
        onExplore={booking.leaveAndClearCart}
        onRetryPayment={booking.retryPayment}
        onLeaveAfterFailure={booking.leaveAfterFailure}
      />
    </Page>
  );
}

/**
 * The padding comes after the spread, so it wins over a horizontal padding in `readableWidth`.
 */
const styles = StyleSheet.create({ times: { ...readableWidth, paddingHorizontal: 24 } });
