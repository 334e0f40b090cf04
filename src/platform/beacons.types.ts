export type Beacon = { uuid: string; major: number; minor: number };

export type BeaconRegion = { identifier: string; uuid: string };

export type Beacons = {
  /** Starts looking for the region's beacons, and stops looking for those of any other region. On iOS it also requests
   * the location permission. */
  startRanging: (region: BeaconRegion) => Promise<void>;
  stopRanging: () => Promise<void>;
  /** While ranging, reports about once per second which of the region's beacons were found since the last report, even
   * if there were none. */
  onBeaconsRanged: (listener: (beacons: Beacon[]) => void) => () => void;
  /** While ranging on Android, reports every second whether location services are on, because no beacons are found
   * without them. Reports nothing on iOS, which tells the user itself. */
  watchLocationServices: (listener: (isOn: boolean) => void) => () => void;
};
