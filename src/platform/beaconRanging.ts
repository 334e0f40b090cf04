import { NativeModule, requireNativeModule } from 'expo';
import type { Beacon } from './beacons.types';

declare class BeaconRanging extends NativeModule<{ onBeaconsRanged: (event: { beacons: Beacon[] }) => void }> {
  hasLocationPermission: () => Promise<boolean>;
  /** Also requests the location permission if the user has not decided yet. */
  startRanging: (uuid: string) => Promise<void>;
  stopRanging: () => Promise<void>;
}

/** The native module in `modules/beacon-ranging`, which exists only on iOS. */
export const getBeaconRanging = () => requireNativeModule<BeaconRanging>('BeaconRanging');
