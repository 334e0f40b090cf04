import { useEffect } from 'react';
import type { Beacon, BeaconRegion } from '@/platform/beacons.types';
import { BeaconService } from './BeaconService';

/** Passes the nearby beacons of `region` to `onNearbyBeacons` about once per second. Does nothing while `region` is
 * null or, with `shouldCheckBluetooth`, if Bluetooth is off. On unmount it only removes the callback, so the page must
 * stop the ranging itself when the member leaves. */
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
