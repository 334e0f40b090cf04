/*
 * Draws the details page of one event, with a button in the footer that leads on to booking. The
 * component keeps no state: `useEventDetails` supplies the values and the handlers, and this code
 * decides which sections appear. When the member picks a number of participants, the hook stores
 * it and builds the price request from it, and the total comes back as `screen.price`. Failed
 * loads are shown in place, so that the rest of the page stays usable while the member tries
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { HEADER_IMG_HEIGHT_PERCENT } from '@/foundation/config/constants';
import { useTranslation } from '@/foundation/util/translator';
import { MBackButton } from '@/ui-kit/buttons/MBackButton/MBackButton';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MPageNavigatorItem } from '@/ui-kit/buttons/MPageNavigatorItem/MPageNavigatorItem';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { EdgeToEdgePage } from '@/ui-kit/pages/EdgeToEdgePage/EdgeToEdgePage';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MHtmlRenderComponent } from '@/ui-kit/text/MHtmlRenderComponent/MHtmlRenderComponent';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { getImageHeight } from '@/ui-kit/util/imageSize';
import { readableWidth } from '@/ui-kit/util/readableWidth';
import { BookingConsent } from '../../components/BookingConsent/BookingConsent';
import { MServiceDetailHeader } from '../../components/MServiceDetailHeader/MServiceDetailHeader';
import { EventFacts } from './EventFacts';
import { EventNotice } from './EventNotice';
import { Occasions } from './Occasions';
import { ParticipantCount } from './ParticipantCount';
import { useEventDetails } from './useEventDetails';

/**
 * Computed once when the module loads, so each render uses the same height.
 */
const HEADER_HEIGHT = getImageHeight(HEADER_IMG_HEIGHT_PERCENT, 328);

/**
 * In the guest dialog, the cancel button is a real choice: it leads to the login page, while the
 * confirm button leads to account creation. Only `onRequestClose` closes the dialog without going
 * anywhere, so don't wire it to `onCancel`.
 */
export function EventDetails() {
  const { t } = useTranslation();
  const screen = useEventDetails();
  // The participant picker needs both free places and an open booking period. A member who books
  // early through a priority offer doesn't see it, because the booking page then takes its
  // participants from the offers and ignores the count.
  const { event, consent, placesLeft } = screen;
  // Must stay below the hooks, because React needs them to run in the same order on each render.
  // Below this line the event is known to exist, but its nested records can still be missing,
  // hence the `?.` and the fallbacks.
  if (!event) return null;
  return (
    <EdgeToEdgePage
      footer={
        <MButton
          buttonType="large_contained"
          title={t('eventDetails:next')}
          {...getDisabledProps(!screen.canProceed)}
          onPress={screen.proceed}
          testID={getTestID('next_button')}
        />
      }
      testID={getTestID('event_detail_page')}
    >
      <MBackButton onPress={screen.goBack} />
      <MServiceDetailHeader title={event.eventProduct?.name ?? ''} imageAsset={screen.image} height={HEADER_HEIGHT} />
      <View style={styles.content}>
        {screen.noticeKey ? <EventNotice noticeKey={screen.noticeKey} bookingPeriod={event.bookingPeriod} /> : null}
        {screen.showsOffersError ? <LoadErrorCard onTryAgain={screen.loadOffers} /> : null}
        <EventFacts event={event} facilityName={screen.facilityName} />
        <Occasions times={event.occasions?.times ?? []} />
        {placesLeft > 0 && screen.isBookingOpen ? (
          <ParticipantCount
            placesLeft={placesLeft}
            selectedCount={screen.participantCount}
            onSelect={screen.selectParticipantCount}
            disabled={!screen.canBookForOthers}
          />
        ) : null}
        {screen.hasPriceFailed ? (
          <LoadErrorCard onTryAgain={screen.loadPrice} />
        ) : (
          <MConfirmTotal label={t('eventDetails:price')} total={screen.price} loading={screen.isPriceLoading} />
        )}
        {consent ? (
          <BookingConsent
            consent={consent}
            businessUnitId={screen.facilityId}
            isTicked={screen.isConsentTicked}
            onChange={screen.setIsConsentTicked}
            testID={getTestID('event_consent_wrapper')}
          />
        ) : null}
        {event.description ? (
          <View style={styles.section}>
            <SectionTitle title={t('eventDetails:aboutEvent')} />
            <MHtmlRenderComponent content={event.description} />
          </View>
        ) : null}
        <MPageNavigatorItem
          hasTopBorder
          title={t('eventDetails:bookingInformation')}
          onPress={screen.openBookingInformation}
        />
      </View>
      <MConfirmationModal
        isOpenModal={screen.isGuestDialogOpen}
        title={t('eventBookingsPage:createAccountUpper')}
        description={t('eventBookingsPage:eventGuestUserLoginModalDescription')}
        confirmText={t('eventBookingsPage:createAccountUpper')}
        cancelText={t('eventBookingsPage:loginUpper')}
        onConfirm={screen.createAccount}
        onCancel={screen.logIn}
        onRequestClose={screen.closeGuestDialog}
      />
    </EdgeToEdgePage>
  );
}

/**
 * `readableWidth` is spread first, so the gap and the padding given here win if it sets them too.
 */
const styles = StyleSheet.create({
  content: { ...readableWidth, gap: 24, padding: 24 },
  section: { gap: 16 },
});
