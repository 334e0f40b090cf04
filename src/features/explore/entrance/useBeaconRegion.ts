import { useMemo } from 'react';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import type { BeaconRegion } from '@/platform/beacons.types';

/** The beacons of the member's facility; null for a guest, and where no door opens by phone. */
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
