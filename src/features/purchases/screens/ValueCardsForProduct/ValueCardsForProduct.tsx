import { NoShowFeePrompt } from '@/features/classes/components/NoShowFeePrompt/NoShowFeePrompt';
import type { VyrValueCard } from '@/foundation/models/VyrValueCard';
import { useNoSwipeBack } from '@/foundation/navigation/swipeBack';
import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { PaymentPage } from '@/ui-kit/pages/BankPage/BankPage';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { FailedCard } from '@/ui-kit/pages/Page/LoadErrorCard';
import { LoadingCard } from '@/ui-kit/pages/Page/LoadingCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageFrame } from '@/ui-kit/pages/Page/PageFrame';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { MValueCardItemForProduct } from '../../components/MValueCardItemForProduct/MValueCardItemForProduct';
import { getUnitsText } from '../../rules/formatUnits';
import { useValueCardImage } from '../../useGetValueCardImage';
import { useValueCardsForProduct } from './useValueCardsForProduct';

/** Books a class and pays it with one unit of a value card. */
export function ValueCardsForProduct() {
  const { t } = useTranslation('groupActivityDetailsPage');
  const getImage = useValueCardImage();
  const { usableCards, chosenCard, setChosenNumber, book, ...screen } = useValueCardsForProduct();

  if (screen.isBooking) return <BookingInProgress />;
  if (screen.paymentLink) {
    const { paymentLink, readReturn, leavePaymentPage } = screen;
    return <PaymentPage url={paymentLink.url} onReturn={readReturn} onPressBack={leavePaymentPage} />;
  }

  const getBalance = (card: VyrValueCard) => {
    if (card.isUnlimited()) return t('subscription:unlimited', 'unlimited');
    return card.isUnitsLeftNotEmpty() ? getUnitsText(card.getUnitsLeft(), t) : '';
  };
  const isOnlyCard = usableCards.length === 1;
  return (
    <Page
      title={t('bookNowWithValueCard')}
      isLoading={screen.isLoading}
      loadingText={t('common:fetchingValueCards')}
      footer={
        usableCards.length > 0 && (
          <MButton
            buttonType="large_contained"
            {...disabledWhile(!chosenCard)}
            onPress={book}
            testID={getTestID('pay_confirm_button')}
            title={t('bookNowButton').toUpperCase()}
          />
        )
      }
    >
      {usableCards.length > 0 && (
        <PageForm>
          <LightText
            type="secondaryBaseRegular"
            title={t(isOnlyCard ? 'oneValueCardApplied' : 'valueCardScreenDescription')}
          />
          {usableCards.flatMap((card) => {
            const record = card.toData();
            if (!record) return [];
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
        </PageForm>
      )}
      {usableCards.length === 0 &&
        (screen.hasFailed ? (
          <FailedCard onTryAgain={screen.loadAgain} />
        ) : (
          <MListEmptyCard placeholderTitle={t('profilePage:emptyValueCardsTitle')} iconName="gift" iconSize={80} />
        ))}
      <NoShowFeePrompt
        isOpen={screen.isSuspended}
        onClose={screen.endSuspension}
        businessUnitId={screen.businessUnitId}
        feeBusinessUnitId={screen.homeUnitId}
      />
    </Page>
  );
}

/** Nobody leaves before he knows whether a unit is spent. */
function BookingInProgress() {
  const { t } = useTranslation('groupActivityDetailsPage');
  useNoSwipeBack();
  return (
    <PageFrame>
      <LoadingCard text={t('bookingInProgress')} />
    </PageFrame>
  );
}
