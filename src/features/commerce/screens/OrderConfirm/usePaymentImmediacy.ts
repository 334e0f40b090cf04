import { useState } from 'react';
import { OrderPaymentImmediacy, PaymentAlternative } from '@/foundation/config/enums';
import { Feature, feature } from '@/foundation/config/features';
import type { Order } from '@/foundation/models/records';
import { usePaymentAlternativeForOrder } from '../../usePaymentAlternativeForOrder';

type Choice = { alternative: PaymentAlternative; immediacy: OrderPaymentImmediacy };

/** When the order is paid: as the member chose, as long as its content leaves the same choice. */
export function useImmediacy(order: Order | null) {
  const allowed = usePaymentAlternativeForOrder(order);
  const alternative = feature(Feature.PAY_LATER).enabled ? allowed : PaymentAlternative.PAY;
  const usual =
    alternative === PaymentAlternative.CONFIRM ? OrderPaymentImmediacy.PAY_LATER : OrderPaymentImmediacy.PAY_NOW;
  const [choice, setChoice] = useState<Choice>();
  return {
    alternative,
    immediacy: choice?.alternative === alternative ? choice.immediacy : usual,
    chooseImmediacy: (immediacy: OrderPaymentImmediacy) => setChoice({ alternative, immediacy }),
  };
}
