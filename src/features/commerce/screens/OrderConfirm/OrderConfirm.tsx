/*
 * Puts together the checkout page of the cart: buyer, items, total, discounts, payer and event
 * terms, all inside `PayPage`. The state and the actions come from `useOrderConfirm`, while this
 * component adds the settings and store values that decide which discounts are offered. Value
 * cards and coupons are added through `MDiscountLink`, and `OrderTotal` shows their effect.
 */
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import { useTranslation } from '@/foundation/util/translator';
import { MCouponModal } from '@/ui-kit/dialogs/MCouponModal/MCouponModal';
import { MDiscountLink } from '@/ui-kit/receipts/MDiscountLink/MDiscountLink';
import { getTestID } from '@/ui-kit/util/a11y';
import { BuyerDetails } from '../../payment/BuyerDetails';
import { PayerFields } from '../../payment/PayerFields';
import { PayPage } from '../../payment/PayPage';
import { EventTermsFields } from './EventTermsFields';
import { OrderedItems } from './OrderedItems';
import { OrderTotal } from './OrderTotal';
import { useOrderConfirm } from './useOrderConfirm';

/** The checkout of the cart. */
export function OrderConfirm() {
  const { t } = useTranslation();
  const { order, coupon, ...screen } = useOrderConfirm();
  // Undefined until there is an order. The settings below are looked up for the order's facility,
  // which need not be the member's own.
  const facilityId = order?.businessUnit.id;
  const hasCoupons = useSetting('couponsEnabled', facilityId);
  const takesValueCards = useSetting('payWithValueCardEnabled', facilityId);
  // Tells whether the member owns any value card, which is separate from whether the facility
  // accepts them as payment.
  const hasValueCard = useAppSelector((state) => state.customer.valueCards.length > 0);
  const message = useAppSelector((state) => state.orders.orderConfirmationMessage);
  // Confirming is blocked in three cases: there is no order, the event terms are not agreed to, or
  // the cart is still changing. The items and the total need an order, but the rest of the page is
  // rendered without one.
  return (
    <PayPage
      title={t('subscription:confirmUppercase')}
      payment={screen.payment}
      loading={screen.loading}
      onConfirm={screen.confirm}
      isConfirmDisabled={!order || !screen.eventTerms.isAgreed || screen.isCartChanging}
      onLeaveAfterFailure={screen.returnHome}
      testIDs={{
        header: getTestID('confirm_page_header'),
        form: getTestID('confirm_page_scroll_view'),
        confirm: getTestID('confirm_button'),
        bankPage: getTestID('web_view'),
      }}
    >
      <BuyerDetails buyer={screen.buyer} />
      {order && (
        <>
          <OrderedItems order={order} />
          <OrderTotal
            order={order}
            reservations={screen.reservations}
            amountDue={screen.amountDue}
            couponCode={coupon.couponCode}
          />
        </>
      )}
      <MDiscountLink
        valueCardEnabled={Boolean(takesValueCards)}
        valueCardBannerEnabled={hasValueCard}
        couponCodeEnabled={Boolean(hasCoupons)}
        onPressValueCardAdd={screen.openValueCards}
        onPressCouponCodeAdd={coupon.openCouponModal}
      />
      <PayerFields
        payer={screen.payer}
        paymentAlternative={screen.alternative}
        paymentImmediacy={screen.immediacy}
        onChangePaymentImmediacy={screen.chooseImmediacy}
        orderConfirmationMessage={message}
      />
      <EventTermsFields terms={screen.eventTerms} />
      <MCouponModal {...coupon.couponModal} />
    </PayPage>
  );
}
