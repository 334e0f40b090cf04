export type Beacon = { uuid: string; major: number; minor: number };

export type BeaconRegion = { identifier: string; uuid: string };

export type Beacons = {
  /** Ranges one region at a time; on iOS this asks for the location permission. */
  startRanging: (region: BeaconRegion) => Promise<void>;
  stopRanging: () => Promise<void>;
  /** Reports once per ranging cycle the region's beacons that were seen in it, possibly none. */
  onBeaconsRanged: (listener: (beacons: Beacon[]) => void) => () => void;
  /** Android hears no beacon while the phone's location is off; iOS says so by itself. */
  onLocationSwitched: (listener: (isOn: boolean) => void) => () => void;
};
