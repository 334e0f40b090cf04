/*
 * Shows the participant form of an event and reports the result in a dialog. `useBookEvent`
 * supplies the entries, the conditions and the callbacks, and the component keeps no state of its
 * own. Edits and selections go back through the hook's callbacks, and the button follows
 * `canSubmit`. Once `cartItemCount` is no longer null, the dialog opens and offers to continue
 * shopping or view the cart.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { MEventOfferCustomersDetailsView } from '../../components/MEventOfferCustomersDetailsView/MEventOfferCustomersDetailsView';
import { MEventsParticipantDetailsView } from '../../components/MEventsParticipantDetailsView/MEventsParticipantDetailsView';
import { useBookEvent } from './useBookEvent';

/** The form for the participants of an event. Submitting it adds the event to the cart. */
export function BookEvent() {
  const { t } = useTranslation();
  const screen = useBookEvent();
  const { requiredDetail, businessUnit, minimumAge, cartItemCount } = screen;
  // Both kinds of participant row take these props. They share one `onChange`, and each row also
  // gets its own `id`.
  const commonProps = { requiredDetail, businessUnit, minimumAge, onChange: screen.changeDetail };
  // A count of 1 selects the key with "One", and every other value the key with "More". That
  // includes null, but the dialog is closed then. `as const` keeps the exact key type instead of
  // widening it to string.
  const addedToCartKey =
    `eventBookingSuccessModalDescriptionFor${cartItemCount === 1 ? 'One' : 'More'}Product` as const;
  // With priority offers, each entry is a row that can be selected. Without them, only the entry
  // with id 1 gets the props for the member's own participation, and other entries get undefined.
  // In the dialog, `onCancel` belongs to the button for viewing the cart, while `onRequestClose`
  // just closes it, so the two must not be swapped.
  return (
    <Page
      title={t('eventBookingsPage:bookingDetailsUpper')}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('subscription:continue').toUpperCase()}
          {...getDisabledProps(!screen.canSubmit)}
          onPress={screen.submit}
        />
      }
      testID={getTestID('event_booking_page')}
    >
      <PageScrollView>
        <LightText type="secondaryBaseRegular" title={t('eventBookingsPage:headerDescription')} />
        {screen.hasPriorityOffers ? <SectionTitle title={t('events:participantUpper')} /> : null}
        <View style={screen.hasPriorityOffers && styles.offers}>
          {screen.entries.map(({ id, storedDetails, enteredDetails, isSelected }) =>
            screen.hasPriorityOffers ? (
              <MEventOfferCustomersDetailsView
                key={id}
                {...commonProps}
                id={id}
                storedDetails={storedDetails}
                enteredDetails={enteredDetails}
                isSelected={isSelected}
                onToggle={screen.toggleSelected}
              />
            ) : (
              <MEventsParticipantDetailsView
                key={id}
                {...commonProps}
                id={id}
                storedDetails={storedDetails}
                enteredDetails={enteredDetails}
                isMember={id === 1 ? screen.isMemberParticipating : undefined}
                isMemberRequired={screen.isMemberRequired}
                onToggleMember={id === 1 ? screen.toggleMemberParticipation : undefined}
              />
            ),
          )}
        </View>
      </PageScrollView>
      <MConfirmationModal
        isOpenModal={cartItemCount !== null}
        title={t('valueCards:successfullyAddedToCart').toUpperCase()}
        description={t(`eventBookingsPage:${addedToCartKey}`, { numberOfProducts: cartItemCount ?? 0 })}
        confirmText={t('eventBookingsPage:continueShoppingUpper')}
        cancelText={t('eventBookingsPage:viewCartUpper')}
        onConfirm={screen.continueShopping}
        onCancel={screen.viewCart}
        onRequestClose={screen.closeDialog}
        testID={getTestID('event_booking_success_modal')}
      />
    </Page>
  );
}

/**
 * Applied only with priority offers. Otherwise the View gets a falsy style, which React Native
 * ignores.
 */
const styles = StyleSheet.create({ offers: { gap: 32 } });
