import { useState } from 'react';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import type { Order } from '@/foundation/models/records';
import { usePaymentAlternativeForOrder } from '../../usePaymentAlternativeForOrder';

type Choice = { alternative: PaymentAlternative; immediacy: OrderPaymentImmediacy };

/** Holds the member's choice to pay for the order now or later. The choice only counts as long as the order allows the
 * same alternatives as when the member made the choice. */
export function usePaymentImmediacy(order: Order | null) {
  const allowedAlternative = usePaymentAlternativeForOrder(order);
  const alternative = feature(Feature.PAY_LATER).enabled ? allowedAlternative : PaymentAlternative.PAY;
  // `CONFIRM` means that the member can only confirm the order now, and pays later.
  const defaultImmediacy =
    alternative === PaymentAlternative.CONFIRM ? OrderPaymentImmediacy.PAY_LATER : OrderPaymentImmediacy.PAY_NOW;
  const [choice, setChoice] = useState<Choice>();
  return {
    alternative,
    immediacy: choice?.alternative === alternative ? choice.immediacy : defaultImmediacy,
    chooseImmediacy: (immediacy: OrderPaymentImmediacy) => setChoice({ alternative, immediacy }),
  };
}
