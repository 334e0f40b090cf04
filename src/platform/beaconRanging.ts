import { NativeModule, requireNativeModule } from 'expo';
import type { Beacon } from './beacons.types';

declare class BeaconRanging extends NativeModule<{ onBeaconsRanged: (event: { beacons: Beacon[] }) => void }> {
  isAllowed: () => Promise<boolean>;
  /** Asks for the location permission while the answer is open. */
  startRanging: (uuid: string) => Promise<void>;
  stopRanging: () => Promise<void>;
}

/** The app's own native module for iPhones, in `modules/beacon-ranging`. */
export const getBeaconRanging = () => requireNativeModule<BeaconRanging>('BeaconRanging');
