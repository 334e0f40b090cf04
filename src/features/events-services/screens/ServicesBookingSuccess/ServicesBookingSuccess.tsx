import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { getTestID } from '@/ui-kit/util/a11y';
import { column } from '@/ui-kit/util/readableWidth';
import { BookedTime } from './BookedTime';
import { BookingResultDialog } from './BookingResultDialog';
import { useServicesBookingSuccess } from './useServicesBookingSuccess';

/** Ends the purchase of service times: says how it went, and what was booked. */
export function ServicesBookingSuccess() {
  const { t } = useTranslation();
  const booking = useServicesBookingSuccess();
  const { items, savedItems, getPlace, addToCalendar, isPaidLater, isRefused } = booking;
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
          <MButton buttonType="large_outlined" title={t('services:returnToMenu')} onPress={booking.leave} />
        </>
      }
    >
      {items ? (
        <ScrollView contentContainerStyle={styles.times}>
          {items.map((item, index) => (
            <BookedTime
              key={item.id}
              item={item}
              place={getPlace(item)}
              isInCalendar={savedItems.includes(item.id)}
              onAddToCalendar={() => void addToCalendar(item)}
              isLast={index === items.length - 1}
            />
          ))}
        </ScrollView>
      ) : booking.canLoadOrder ? (
        <FailedCard onTryAgain={booking.loadOrder} />
      ) : (
        <MListEmptyCard
          iconName={isRefused ? 'frown' : 'check'}
          placeholderTitle={t(isRefused ? 'subscription:paymentError' : 'subscription:paymentSucceeded')}
        />
      )}
      <BookingResultDialog
        isOpen={booking.isDialogOpen}
        isRefused={isRefused}
        isPaidLater={isPaidLater}
        onClose={booking.closeDialog}
        onExplore={booking.leave}
        onPayAgain={booking.payAgain}
        onGiveUp={booking.giveUp}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ times: { ...column, paddingHorizontal: 24 } });
