import { logProblem } from '@/foundation/util/log';
import { waitForMS } from '@/foundation/util/waitForMS';
import { onBeaconsRanged, startRanging, stopRanging } from '@/platform/beacons';
import type { Beacon, BeaconRegion } from '@/platform/beacons.types';
import { getBluetoothState } from '@/platform/bluetooth';
import { getPlatformName } from '@/platform/deviceInfo';
import { getBluetoothScanPermission, getLocationPermission } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions.types';
import { type NearbyBeacon, updateNearbyBeacons } from '../rules/updateNearbyBeacons';

type BeaconsCallback = (beacons: Beacon[]) => void;

/** Delays each start, so that a member who only passes through a page starts no scan. Android blocks apps that start
 * scans too often. */
const START_DELAY_MS = 2000;
/** How long a start or stop waits for the previous one, which may hang. */
const PREVIOUS_OPERATION_TIMEOUT_MS = 5000;

const ID_LENGTH = 16;
const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const generateCallbackId = () =>
  Array.from({ length: ID_LENGTH }, () => ID_CHARACTERS[Math.floor(Math.random() * ID_CHARACTERS.length)]).join('');

const isGrantedOrNotNeeded = (status: PermissionStatus) => status === 'granted' || status === 'unavailable';

const isSameRegion = (region: BeaconRegion, other: BeaconRegion | null) =>
  region.uuid === other?.uuid && region.identifier === other.identifier;

/** Finds the beacons near the phone (this is called ranging), for one region at a time. Passes them to every registered
 * callback about once per second. */
class BeaconRanging {
  private currentRegion: BeaconRegion | null = null;
  private callbacks = new Map<string, BeaconsCallback>();
  private nearbyBeacons: NearbyBeacon[] = [];
  private unsubscribe = () => {};
  private stopCount = 0;
  private latestOperation: Promise<unknown> = Promise.resolve();

  isBluetoothOn = () =>
    getBluetoothState().then(
      (state) => state === 'PoweredOn',
      () => false,
    );

  areLocationPermissionsGiven = async () => isGrantedOrNotNeeded(await getLocationPermission());

  areBluetoothScanPermissionsGiven = async () => isGrantedOrNotNeeded(await getBluetoothScanPermission());

  /** Registers `callback`, and starts ranging unless it is already running for this region. Returns the id with which
   * to unregister the callback, or null if ranging could not start or was stopped before it did. Without
   * `shouldCheckBluetooth`, starts even if Bluetooth is off. */
  startRanging = async (region: BeaconRegion, callback: BeaconsCallback, shouldCheckBluetooth = true) => {
    const stopCountBefore = this.stopCount;
    const isStillWanted = () => this.stopCount === stopCountBefore;
    await waitForMS(START_DELAY_MS);
    return this.queueOperation(async () => {
      if (!isStillWanted() || !(await this.canStartRanging(shouldCheckBluetooth))) return null;
      if (!isSameRegion(region, this.currentRegion)) await this.changeRegion(region);
      if (!isStillWanted()) return null;
      const id = generateCallbackId();
      this.callbacks.set(id, callback);
      return id;
    }).catch((error: unknown) => {
      logProblem('Beacon ranging did not start:', error);
      return null;
    });
  };

  /** Also removes all callbacks, and cancels a start that is still under way. */
  stopRanging = () => {
    this.stopCount += 1;
    this.callbacks.clear();
    return this.queueOperation(this.stopRangingNow);
  };

  unregisterCallback = (id: string) => {
    this.callbacks.delete(id);
  };

  /** Runs starts and stops one after another. Otherwise they could overlap when a member goes from one page that uses
   * beacons to another. */
  private queueOperation<Result>(operation: () => Promise<Result>) {
    const queuedOperation = Promise.race([this.latestOperation, waitForMS(PREVIOUS_OPERATION_TIMEOUT_MS)]).then(
      operation,
    );
    this.latestOperation = queuedOperation.catch(() => undefined);
    return queuedOperation;
  }

  private canStartRanging = async (shouldCheckBluetooth: boolean) => {
    if (shouldCheckBluetooth && !(await this.isBluetoothOn())) return false;
    // iOS itself requests the location permission when ranging starts.
    if (getPlatformName() === 'ios') return true;
    return (await this.areLocationPermissionsGiven()) && (await this.areBluetoothScanPermissionsGiven());
  };

  /** Starts ranging for another region. The callbacks of the previous region are removed. */
  private changeRegion = async (region: BeaconRegion) => {
    await this.stopRangingNow();
    this.callbacks.clear();
    this.currentRegion = region;
    this.unsubscribe = onBeaconsRanged(this.handleBeaconsRanged);
    try {
      await startRanging(region);
    } catch (error) {
      await this.stopRangingNow();
      throw error;
    }
  };

  /** Unlike `stopRanging`, doesn't wait for the previous operation, and keeps the callbacks. */
  private stopRangingNow = async () => {
    const isRanging = this.currentRegion !== null;
    this.unsubscribe();
    this.currentRegion = null;
    this.nearbyBeacons = [];
    if (isRanging) await stopRanging().catch((error: unknown) => logProblem('Beacon ranging did not stop:', error));
  };

  private handleBeaconsRanged = (foundBeacons: Beacon[]) => {
    this.nearbyBeacons = updateNearbyBeacons(this.nearbyBeacons, foundBeacons, Date.now());
    const beacons = this.nearbyBeacons.map(({ beacon }) => beacon);
    for (const callback of this.callbacks.values()) callback(beacons);
  };
}

export const BeaconService = new BeaconRanging();
