/*
 * Turns the order and the data in the store into the rows of a receipt. The order comes in as a
 * prop, while the facility, the buyer, the products and the value card reservations are read from
 * the store. The two amounts that depend on reservations are worked out first, and the formatters
 * then turn each amount that exists into text. It only displays data and dispatches nothing.
 */
import { getAmountDue, getReservedAmount } from '@/features/commerce/rules/getAmountDue';
import type { Order } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { MDiscountInfo } from '@/ui-kit/receipts/MDiscountInfo/MDiscountInfo';
import { MPersonalDetails } from '@/ui-kit/receipts/MPersonalDetails/MPersonalDetails';
import { MTotalInfo } from '@/ui-kit/receipts/MTotalInfo/MTotalInfo';
import { getAddress, getName, getPhoneNumber } from '@/ui-kit/rules/customerTexts';
import { MOtherItemList } from '../../components/MOtherItemList/MOtherItemList';
import { MYourCartItemList } from '../../components/MYourCartItemList/MYourCartItemList';
import { MYourFacility } from '../../components/MYourFacility/MYourFacility';

type Props = { order: Order; couponCode: string };

/** What is bought, where, for whom, and what it costs. */
export function OrderSummary({ order, couponCode }: Props) {
  const { t } = useTranslation();
  const { getFormattedPrice, getAlternativeFormattedPrice } = useCurrencyFormatter();
  const facility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  // What was entered during the sign-up goes before the saved profile. Name and email come from
  // one record as a whole, but phone and address fall back one by one: if `personalData` has a
  // name and no `mobilePhone`, the page shows that name with the phone number of the profile.
  const personalData = useAppSelector((state) => state.subscription.personalData);
  const profile = useAppSelector((state) => state.customer.customerProfile);
  const subscriptionProducts = useAppSelector((state) => state.products.subscriptionProducts);
  const productAdditions = useAppSelector((state) => state.products.productAdditions);
  // The length of this list is the number in the value card row. With no reservations, that number
  // is 0 and the row gets no amount.
  const reservations = useAppSelector((state) => state.orders.reservationsForOrder);
  // The item lists may be missing and then count as empty. Articles and value cards share one
  // list, articles first. A coupon discount of 0 gives no amount, so the row never gets a minus
  // sign in front of zero.
  const { leftToPay, totalCost, couponDiscount, subscriptionItems, articleItems, valueCardItems } = order;

  // Copies `leftToPay` to keep its currency and replaces only the amount. `usePaymentChoice` calls
  // `getAmountDue` too, so change both together, or the total shown here could differ from the
  // amount that the payment methods are based on. Without `leftToPay` the result is undefined, and
  // no total is formatted.
  const amountDue = leftToPay && { ...leftToPay, amount: getAmountDue(order, reservations) };
  // The currency comes from the first reservation, but the amount is computed from the whole list.
  // An empty list has no first element, so the result is undefined.
  const reservedAmount = reservations[0] && { ...reservations[0].amountUsed, amount: getReservedAmount(reservations) };
  return (
    <>
      <MYourFacility selectedFacility={facility?.name} address={getAddress(facility?.address)} />
      <MPersonalDetails
        name={getName(personalData ?? profile)}
        phone={getPhoneNumber(personalData?.mobilePhone ?? profile?.mobilePhone)}
        address={getAddress(personalData?.shippingAddress ?? profile?.shippingAddress)}
        email={(personalData ?? profile)?.email ?? ''}
      />
      <MYourCartItemList yourCartItems={subscriptionItems ?? []} subscriptionProducts={subscriptionProducts} />
      <MOtherItemList
        otherItems={[...(articleItems ?? []), ...(valueCardItems ?? [])]}
        productAdditions={productAdditions}
      />
      <MDiscountInfo
        title={`${reservations.length} ${t('subscription:valueCardsAdded')}`}
        amount={reservedAmount && `-${getFormattedPrice(reservedAmount)}`}
      />
      <MDiscountInfo
        title={
          couponCode
            ? t('subscription:couponCodeAddedSuccessfullyWithCode', { couponCode })
            : t('subscription:couponCodeAddedSuccessfully')
        }
        amount={couponDiscount?.amount ? `-${getFormattedPrice(couponDiscount)}` : undefined}
      />
      <MTotalInfo
        totalText={t('subscription:payNowUpperCase')}
        total={amountDue && getFormattedPrice(amountDue)}
        totalInAlternativePrice={amountDue && getAlternativeFormattedPrice(amountDue)}
        totalCostText={t('subscription:totalPaymentForThePeriod')}
        totalCost={totalCost && getFormattedPrice(totalCost)}
        totalCostInAlternativePrice={totalCost && getAlternativeFormattedPrice(totalCost)}
        defaultCurrencyCode={leftToPay?.currency}
      />
    </>
  );
}
