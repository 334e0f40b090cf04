import { useEffect } from 'react';
import type { Beacon, BeaconRegion } from '@/platform/beacons.types';
import { BeaconService } from './BeaconService';

/** Passes the nearby beacons of `region` to `onNearbyBeacons` about once per second. Does nothing while `region` is
 * null or, with `shouldCheckBluetooth`, if Bluetooth is off.
 *
 * Doesn't stop the ranging: the page must call `BeaconService.stopRanging` when the member leaves it. */
export function useBeaconRanging(
  region: BeaconRegion | null,
  onNearbyBeacons: (beacons: Beacon[]) => void,
  shouldCheckBluetooth = true,
) {
  useEffect(() => {
    if (!region) return undefined;
    const registration = BeaconService.startRanging(region, onNearbyBeacons, shouldCheckBluetooth);
    return () => {
      void registration.then((callbackId) => callbackId && BeaconService.unregisterCallback(callbackId));
    };
  }, [region, onNearbyBeacons, shouldCheckBluetooth]);
}
