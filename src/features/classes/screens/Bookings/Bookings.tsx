import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { MUpcomingBookingsList, UpcomingHeading } from '../../components/MUpcomingBookingsList/MUpcomingBookingsList';
import { useBookings } from './useBookings';

/** Guests can't close the prompt without leaving the page. */
const doNothing = () => undefined;

/** Lists the member's upcoming bookings. Guests are asked to log in or to become members. */
export function Bookings() {
  const { t } = useTranslation();
  const listRef = useRef<DayListHandle>(null);
  useScrollToTop(listRef);
  const { isGuest, isLoading, hasFailed, load, list } = useBookings();
  const loadingCard = <LoadingCard text={t('common:fetchingBookingsList')} />;
  // Nothing is loading for a guest: the card is only a backdrop, which the login prompt covers.
  if (isGuest) return <GuestPage>{loadingCard}</GuestPage>;
  const errorOrList = hasFailed ? (
    <LoadErrorCard onTryAgain={load} />
  ) : (
    <MUpcomingBookingsList ref={listRef} {...list} />
  );
  return <PageFrame edges={['top']}>{isLoading ? loadingCard : errorOrList}</PageFrame>;
}

/** Asks a guest to log in or to become a member. The prompt covers `children`. */
function GuestPage({ children }: { children: ReactElement }) {
  return (
    <PageFrame edges={['top']}>
      <View style={styles.heading}>
        <UpcomingHeading />
      </View>
      {children}
      <GuestPrompt isOpen={useIsFocused()} onClose={doNothing} />
    </PageFrame>
  );
}

const styles = StyleSheet.create({ heading: { paddingHorizontal: 16 } });
