import { useMemo } from 'react';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import type { BeaconRegion } from '@/platform/beacons.types';

/** Returns the region that contains all beacons of the member's facility. Null for guests, and if the facility's doors
 * can't be opened with a phone. */
export function useBeaconRegion(): BeaconRegion | null {
  const customerId = useAppSelector((state) => state.auth.customerId);
  const unitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const uuid = useSetting('beaconUUID', unitId);
  const identifier = useSetting('beaconIdentifier', unitId);
  return useMemo(
    () => (customerId && uuid && identifier ? { identifier, uuid } : null),
    [customerId, identifier, uuid],
  );
}
