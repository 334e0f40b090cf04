import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { BusinessUnit } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { selectOrderForCart } from './store/orders/selectors';

/** The facility whose offers a screen shows: that of the cart, else the member's, until the member picks another. */
export function useBusinessUnitForPurchasableItems() {
  const order = useAppSelector(selectOrderForCart);
  const businessUnits = useAppSelector((state) => state.businessUnits.businessUnits);
  const currentBusinessUnitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const [businessUnit, setBusinessUnit] = useState<BusinessUnit | null>(null);
  const lastOrder = useRef(order);

  const choose = useEffectEvent(() => {
    const isCartGone = lastOrder.current && !order;
    lastOrder.current = order;
    if (isCartGone) return;
    const unitId = order?.businessUnit?.id ?? currentBusinessUnitId;
    setBusinessUnit(businessUnits?.find(({ id }) => id === unitId) ?? null);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the cart alone must not move the member
  useEffect(() => choose(), [businessUnits, currentBusinessUnitId]);

  return [businessUnit, setBusinessUnit] as const;
}
