import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { BusinessUnit } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { selectOrderForCart } from './store/orders/selectors';

/** Returns the facility whose offers a screen shows, and a function to choose another one for that screen only. When
 * the member's current facility changes, the choice is reset to the cart's facility or, without a cart, to the new
 * current one. */
export function useBusinessUnitForPurchasableItems() {
  const order = useAppSelector(selectOrderForCart);
  const businessUnits = useAppSelector((state) => state.businessUnits.businessUnits);
  const currentBusinessUnitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const [businessUnit, setBusinessUnit] = useState<BusinessUnit | null>(null);
  const previousOrder = useRef(order);

  const updateBusinessUnit = useEffectEvent(() => {
    const wasCartClosed = previousOrder.current && !order;
    previousOrder.current = order;
    if (wasCartClosed) return; // the first switch after the cart was closed deliberately keeps the choice
    const unitId = order?.businessUnit?.id ?? currentBusinessUnitId;
    setBusinessUnit(businessUnits?.find(({ id }) => id === unitId) ?? null);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the cart alone must not change the facility
  useEffect(() => updateBusinessUnit(), [businessUnits, currentBusinessUnitId]);

  return [businessUnit, setBusinessUnit] as const;
}
