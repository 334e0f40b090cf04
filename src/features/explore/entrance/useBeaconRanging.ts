import { useEffect } from 'react';
import type { Beacon, BeaconRegion } from '@/platform/beacons.types';
import { BeaconService } from './BeaconService';

/** Hears the beacons of a region while there is one. The page that ranges stops it when the member leaves. */
export function useBeaconRanging(
  region: BeaconRegion | null,
  onBeacons: (beacons: Beacon[]) => void,
  checksAdapter = true,
) {
  useEffect(() => {
    if (!region) return undefined;
    const registration = BeaconService.startRanging(region, onBeacons, checksAdapter);
    return () => {
      void registration.then((callbackId) => callbackId && BeaconService.unregisterCallback(callbackId));
    };
  }, [region, onBeacons, checksAdapter]);
}
