/*
 * Offers the member's usable value cards and books the class with the chosen one.
 * useValueCardsForProduct holds the state, and this component picks the view from it: booking in
 * progress first, then the bank page if there is a payment link, otherwise the list of cards.
 * Selecting a card just records its number; the request starts with the button in the footer. A
 * prompt about a no-show fee can open over the list.
 */
import { NoShowFeePrompt } from '@/features/classes/components/NoShowFeePrompt/NoShowFeePrompt';
import type { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { useDisableSwipeBack } from '@/foundation/navigation/swipeBack';
import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { BankPage } from '@/ui-kit/pages/BankPage/BankPage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { LoadErrorCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MValueCardItemForProduct } from '../../components/MValueCardItemForProduct/MValueCardItemForProduct';
import { formatUnits } from '../../rules/formatUnits';
import { useGetValueCardImage } from '../../useGetValueCardImage';
import { useValueCardsForProduct } from './useValueCardsForProduct';

/** Lets the member book a class and pay for it with one unit of a value card. */
export function ValueCardsForProduct() {
  const { t } = useTranslation('groupActivityDetailsPage');
  const getImage = useGetValueCardImage();
  // The hook runs above the early returns, in a component that stays mounted, so its state
  // outlives the change from the list to the progress view or the bank page and back.
  const { usableCards, chosenCard, setChosenNumber, bookClass, ...screen } = useValueCardsForProduct();

  // Tested before the payment link, so if both are set, the member sees the progress view and not
  // the bank page.
  if (screen.isBooking) return <BookingInProgress />;
  // The bank page has two ways out with separate handlers: one for a return from the bank, the
  // other for the back button.
  if (screen.paymentLink) {
    const { paymentLink, handleReturnFromBank, closeBankPage } = screen;
    return <BankPage url={paymentLink.url} onReturn={handleReturnFromBank} onPressBack={closeBankPage} />;
  }

  // An unlimited card is recognized first, so its units are never formatted. A card that is
  // limited but has no unit count gets an empty text, not a zero.
  const getBalance = (card: VyrValueCard) => {
    if (card.isUnlimited()) return t('subscription:unlimited', 'unlimited');
    return card.isUnitsLeftNotEmpty() ? formatUnits(card.getUnitsLeft(), t) : '';
  };
  // With a single card there is nothing to choose, so the introduction changes and the card's
  // selection control is disabled.
  const isOnlyCard = usableCards.length === 1;
  // A failure matters only if there are no usable cards: then the error card with its retry
  // replaces the card for an empty list. Cards that are present stay visible whatever hasFailed
  // says.
  return (
    <Page
      title={t('bookNowWithValueCard')}
      isLoading={screen.isLoading}
      loadingText={t('common:fetchingValueCards')}
      footer={
        usableCards.length > 0 && (
          <MButton
            buttonType="large_contained"
            {...getDisabledProps(!chosenCard)}
            onPress={bookClass}
            testID={getTestID('pay_confirm_button')}
            title={t('bookNowButton').toUpperCase()}
          />
        )
      }
    >
      {usableCards.length > 0 && (
        <PageScrollView>
          <LightText
            type="secondaryBaseRegular"
            title={t(isOnlyCard ? 'oneValueCardApplied' : 'valueCardScreenDescription')}
          />
          {usableCards.flatMap((card) => {
            // A card without a record can't be drawn. Returning an empty array makes flatMap leave
            // it out, where map would keep a gap. For the others, forceSelect compares objects and
            // not numbers, so chosenCard has to be the very object that is in usableCards.
            const record = card.toData();
            if (!record) return [];
            // Selecting a card sends no request, so there are no reservations and nothing is loading.
            return (
              <MValueCardItemForProduct
                key={record.id}
                title={record.valueCardProduct?.name ?? ''}
                giftCard={record}
                giftCardBalance={getBalance(card)}
                validUntil={card.getValidUntil()}
                image={getImage(record)}
                reservationsForOrder={[]}
                forceSelect={card === chosenCard}
                selectedDisabled={isOnlyCard}
                activateValueCard={({ number }) => setChosenNumber(number)}
                deactivateValueCard={() => setChosenNumber(null)}
                isActivateLoading={false}
                isDeactivateLoading={false}
                loading={false}
              />
            );
          })}
        </PageScrollView>
      )}
      {usableCards.length === 0 &&
        (screen.hasFailed ? (
          <LoadErrorCard onTryAgain={screen.reload} />
        ) : (
          <MListEmptyCard placeholderTitle={t('profilePage:emptyValueCardsTitle')} iconName="gift" iconSize={80} />
        ))}
      <NoShowFeePrompt
        isOpen={screen.isNoShowFeePromptOpen}
        onClose={screen.closeNoShowFeePrompt}
        businessUnitId={screen.businessUnitId}
        feeBusinessUnitId={screen.homeFacilityId}
      />
    </Page>
  );
}

/** Shown while the class is being booked. The member can't go back until it is clear whether a unit was spent. */
function BookingInProgress() {
  // This is a component of its own because hooks can't be called conditionally. Swiping back is
  // disabled by mounting it, so the rest of the page isn't affected.
  const { t } = useTranslation('groupActivityDetailsPage');
  useDisableSwipeBack();
  return (
    <PageFrame>
      <LoadingCard text={t('bookingInProgress')} />
    </PageFrame>
  );
}
