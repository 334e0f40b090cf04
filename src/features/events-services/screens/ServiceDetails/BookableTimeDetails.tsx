/*
 * Connects the booking state of one bookable time to the shared page layout. `useBookableTime`
 * holds the selection, the price, the consent and the dialogs, while this component only decides
 * which fields to render and passes each press back to the hook. A press on the book button leads
 * to one of the two dialogs at the bottom, to a toast, or to nothing if the facility is unknown.
 */
import type { BookableTime } from '@/features/commerce/store/services/actions';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { GuestPrompt } from '@/ui-kit/dialogs/GuestPrompt/GuestPrompt';
import { getTestID } from '@/ui-kit/util/a11y';
import { BookingConsent } from '../../components/BookingConsent/BookingConsent';
import { ChoiceField } from '../../components/ChoiceField/ChoiceField';
import { MServiceAddedSuccessModal } from '../../components/MServiceAddedSuccessModal/MServiceAddedSuccessModal';
import { ServiceTimePage } from './ServiceTimePage';
import { useBookableTime } from './useBookableTime';

/** The page on which a member books a service at a certain time. */
export function BookableTimeDetails({ item }: { item: BookableTime }) {
  const { t } = useTranslation();
  // `item` is the entry as it was listed, and `time` is the live state built on it. The name and
  // duration are taken from `item`, but the places left and the price from `time`, because these
  // two can change with the selected coach or court and quantity.
  const time = useBookableTime(item);
  const { resources, maxQuantity, consent } = time;
  // A single coach or court is still shown, but its field is disabled because there is nothing to
  // choose. Quantity ids start at 1 so that an id is the quantity itself: a `maxQuantity` of 3
  // gives the ids 1, 2 and 3, and 0 hides the field. Both fields are locked during booking, so the
  // selection on the page stays the one that was sent. The dialogs share one `visibleDialog` value
  // and can't be open together.
  return (
    <ServiceTimePage
      name={item.name}
      placesLeft={time.placesLeft}
      duration={item.duration}
      facilityName={time.facilityName}
      facilityId={time.facilityId}
      product={time.product}
      hasFailed={time.hasFailed}
      onTryAgain={time.load}
      price={time.price}
      isPriceLoading={time.isPriceLoading}
      choices={
        <>
          {resources.length > 0 ? (
            <ChoiceField
              label={time.resourceLabel}
              options={resources.map(({ id, name, type, assets }) => ({
                id,
                name,
                hasImage: type === 'STAFF',
                image: assets?.[0],
              }))}
              selectedId={time.selectedResourceId}
              onSelect={time.selectResource}
              disabled={resources.length === 1 || time.isBooking}
              testID={getTestID('select_resource_dropdown')}
            />
          ) : null}
          {maxQuantity > 0 ? (
            <ChoiceField
              label={t('services:selectQuantity')}
              options={Array.from({ length: maxQuantity }, (_, index) => ({
                id: index + 1,
                name: `${index + 1} ${t('services:pcs')}`,
              }))}
              selectedId={time.quantity}
              onSelect={time.setQuantity}
              disabled={time.isBooking}
              testID={getTestID('select_quantity_dropdown')}
            />
          ) : null}
        </>
      }
      consent={
        consent ? (
          <BookingConsent
            consent={consent}
            businessUnitId={time.facilityId}
            isTicked={time.isConsentTicked}
            onChange={time.setIsConsentTicked}
            testID={getTestID('service_consent_wrapper')}
          />
        ) : null
      }
      footer={
        <MButton
          buttonType="large_contained"
          title={t('services:book')}
          accessibilityHint={t('accessibility:bookButtonHint')}
          {...getDisabledProps(!time.canBook)}
          onPress={time.book}
          testID={getTestID('service_details_book_button')}
        />
      }
    >
      <MServiceAddedSuccessModal
        openSuccessModal={time.visibleDialog === 'ADDED'}
        setOpenCardAddedSuccessModal={time.closeDialog}
        bookMore={time.bookMore}
        goToCart={time.goToCart}
      />
      <GuestPrompt
        isOpen={time.visibleDialog === 'GUEST'}
        onClose={time.closeDialog}
        title={t('common:createAccount').toUpperCase()}
        titleFontType="primaryLgBold"
        description={t('services:loginToPurchase')}
      />
    </ServiceTimePage>
  );
}
