import { useState } from 'react';
import { useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { useValueCardPurchase } from '../../components/PurchaseDialogs/useValueCardPurchase';
import { useCurrencyOfFacility } from '../../useCurrencyOfFacility';

/** Returns the value card that the page describes, and what the buyer needs to add it to the cart. `amount` is only
 * used for cards without a fixed price. */
export function useValueCardsDetails() {
  const { valueCard, businessUnitId } = useRouteParams('ValueCardDetailScreen');
  const customerType = useAppSelector((state) => state.subscription.selectedCustomerType?.id);
  const [amount, setAmount] = useState<number>();
  const [isAmountMissing, setIsAmountMissing] = useState(false);
  return {
    valueCard,
    purchase: useValueCardPurchase(businessUnitId, customerType),
    currency: useCurrencyOfFacility(businessUnitId),
    amount,
    setAmount,
    isAmountMissing,
    setIsAmountMissing,
  };
}
