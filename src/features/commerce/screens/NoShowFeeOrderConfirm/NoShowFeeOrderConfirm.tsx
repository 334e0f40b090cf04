/*
 * Shows the checkout of a no-show fee in one of three states: waiting for the order, failed, or
 * ready to pay. `useNoShowFeeOrderConfirm` supplies the order, the failure flag and the payment.
 * As soon as the order is in the store, the waiting page gives way to `PayPage`, which shows the
 * buyer, the facility, the fee and the total.
 */
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';
import { Page } from '@/ui-kit/pages/Page/Page';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MFacilityDetails } from '@/ui-kit/receipts/MFacilityDetails/MFacilityDetails';
import { MNoShowFeeDetails } from '@/ui-kit/receipts/MNoShowFeeDetails/MNoShowFeeDetails';
import { MOrderDetails } from '@/ui-kit/receipts/MOrderDetails/MOrderDetails';
import { getTestID } from '@/ui-kit/util/a11y';
import { BuyerDetails } from '../../payment/BuyerDetails';
import { PayerFields } from '../../payment/PayerFields';
import { PayPage } from '../../payment/PayPage';
import { useNoShowFeeOrderConfirm } from './useNoShowFeeOrderConfirm';

/** The checkout of the no-show fee, which lets a suspended member book again. The order is still being created when
 * this screen opens. */
export function NoShowFeeOrderConfirm() {
  const { t } = useTranslation();
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const { getLocaleDate } = useDateTimeHelper();
  const { order, hasOrderFailed, leave, ...screen } = useNoShowFeeOrderConfirm();
  // Covers both waiting and failure. The page counts as loading until `hasOrderFailed` is set, and
  // the card inside it is meant for the failed case.
  if (!order) {
    return (
      <Page
        title={t('orders:confirm').toUpperCase()}
        onPressBack={leave}
        isLoading={!hasOrderFailed}
        loadingText={t('orders:fetchingOrderDetails')}
      >
        <MListEmptyCard
          placeholderTitle={t('common:somethingWentWrong')}
          placeholderSubTitle={t('common:pleaseTryAgainLater')}
          iconName="frown"
          iconSize={80}
        />
      </Page>
    );
  }
  // The order exists from here on, thanks to the early return above. Hooks have to stay above that
  // return, because React needs them to run in the same order on every render.
  const { businessUnit, number, created, leftToPay, articleItems } = order;
  // Only the first article is shown as the fee. If the list is empty, `fee` is undefined, and the
  // price becomes an empty text. The total doesn't depend on it, as it comes from `leftToPay`.
  const [fee] = articleItems;
  return (
    <PayPage
      title={t('orders:confirm').toUpperCase()}
      onPressBack={leave}
      payment={screen.payment}
      loading={screen.loading}
      onConfirm={screen.confirm}
      onLeaveAfterFailure={screen.openClasses}
      testIDs={{ form: getTestID('no_show_fee_scroll_view'), confirm: getTestID('no_show_fee_confirm_button') }}
    >
      <BuyerDetails buyer={screen.profile} />
      <MFacilityDetails facility={businessUnit} />
      <MOrderDetails orderNumber={String(number)} date={getLocaleDate(created)} />
      <MNoShowFeeDetails price={fee ? getFormattedPrice(fee.price) : ''} quantity={fee?.quantity} />
      <MConfirmTotal
        label={t('subscription:total')}
        total={getFormattedPrice(leftToPay)}
        totalInAlternativePrice={getAlternativeFormattedPrice(leftToPay)}
        defaultCurrencyCode={leftToPay.currency}
      />
      <PayerFields payer={screen.payer} />
    </PayPage>
  );
}
