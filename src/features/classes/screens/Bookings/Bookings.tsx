import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { MUpcomingBookingsList, UpcomingHeading } from '../../components/MUpcomingBookingsList/MUpcomingBookingsList';
import { useBookings } from './useBookings';

const stay = () => undefined;

/** What the member has booked; guests are asked to become members. */
export function Bookings() {
  const { t } = useTranslation();
  const bookings = useRef<DayListHandle>(null);
  useScrollToTop(bookings);
  const { isGuest, isLoading, hasFailed, load, list } = useBookings();
  const loading = <LoadingCard text={t('common:fetchingBookingsList')} />;
  if (isGuest) return <GuestPage>{loading}</GuestPage>;
  const failed = hasFailed ? <FailedCard onTryAgain={load} /> : <MUpcomingBookingsList ref={bookings} {...list} />;
  return <PageFrame edges={['top']}>{isLoading ? loading : failed}</PageFrame>;
}

function GuestPage({ children }: { children: ReactElement }) {
  return (
    <PageFrame edges={['top']}>
      <View style={styles.heading}>
        <UpcomingHeading />
      </View>
      {children}
      <GuestPrompt isOpen={useIsFocused()} onClose={stay} />
    </PageFrame>
  );
}

const styles = StyleSheet.create({ heading: { paddingHorizontal: 16 } });
