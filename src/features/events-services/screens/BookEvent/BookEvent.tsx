import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { SectionTitle } from '@/ui-kit/text/SectionTitle/SectionTitle';
import { getTestID } from '@/ui-kit/util/a11y';
import { MEventOfferCustomersDetailsView } from '../../components/MEventOfferCustomersDetailsView/MEventOfferCustomersDetailsView';
import { MEventsParticipantDetailsView } from '../../components/MEventsParticipantDetailsView/MEventsParticipantDetailsView';
import { useBookEvent } from './useBookEvent';

/** Asks who comes to an event, and puts it into the cart. */
export function BookEvent() {
  const { t } = useTranslation();
  const screen = useBookEvent();
  const { asked, businessUnit, minimumAge, itemsInCart } = screen;
  const common = { asked, businessUnit, minimumAge, onChange: screen.changeDetail };
  const inCart = `eventBookingSuccessModalDescriptionFor${itemsInCart === 1 ? 'One' : 'More'}Product` as const;
  return (
    <Page
      title={t('eventBookingsPage:bookingDetailsUpper')}
      footer={
        <MButton
          buttonType="large_contained"
          title={t('subscription:continue').toUpperCase()}
          {...disabledWhile(!screen.canGoOn)}
          onPress={screen.goOn}
        />
      }
      testID={getTestID('event_booking_page')}
    >
      <PageForm>
        <LightText type="secondaryBaseRegular" title={t('eventBookingsPage:headerDescription')} />
        {screen.isInvited ? <SectionTitle title={t('events:participantUpper')} /> : null}
        <View style={screen.isInvited && styles.invited}>
          {screen.entries.map(({ id, known, typed, isSelected }) =>
            screen.isInvited ? (
              <MEventOfferCustomersDetailsView
                key={id}
                {...common}
                id={id}
                known={known}
                typed={typed}
                isSelected={isSelected}
                onToggle={screen.toggleSelected}
              />
            ) : (
              <MEventsParticipantDetailsView
                key={id}
                {...common}
                id={id}
                known={known}
                typed={typed}
                isMember={id === 1 ? screen.isMember : undefined}
                isMemberFixed={screen.isMemberFixed}
                onToggleMember={id === 1 ? screen.toggleMember : undefined}
              />
            ),
          )}
        </View>
      </PageForm>
      <MConfirmationModal
        isOpenModal={itemsInCart !== null}
        title={t('valueCards:successfullyAddedToCart').toUpperCase()}
        description={t(`eventBookingsPage:${inCart}`, { numberOfProducts: itemsInCart ?? 0 })}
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

const styles = StyleSheet.create({ invited: { gap: 32 } });
