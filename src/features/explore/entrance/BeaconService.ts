import { logProblem } from '@/foundation/util/log';
import { waitForMS } from '@/foundation/util/waitForMS';
import { onBeaconsRanged, startRanging, stopRanging } from '@/platform/beacons';
import type { Beacon, BeaconRegion } from '@/platform/beacons.types';
import { getBluetoothState } from '@/platform/bluetooth';
import { getPlatformName } from '@/platform/deviceInfo';
import { getBluetoothScanPermission, getLocationPermission } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions.types';
import { type NearBeacon, updateNearBeacons } from '../rules/updateNearbyBeacons';

type OnBeacons = (beacons: Beacon[]) => void;

/** A member who only passes through a page starts no scan: Android refuses an app that starts them too often. */
const START_DELAY_MS = 2000;
/** Longer than this, nobody waits for a start or stop that hangs. */
const MAX_TURN_MS = 5000;

const ID_LENGTH = 16;
const ID_LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const generateCallbackId = () =>
  Array.from({ length: ID_LENGTH }, () => ID_LETTERS[Math.floor(Math.random() * ID_LETTERS.length)]).join('');

const isGiven = (status: PermissionStatus) => status === 'granted' || status === 'unavailable';

const isSameRegion = (region: BeaconRegion, other: BeaconRegion | null) =>
  region.uuid === other?.uuid && region.identifier === other.identifier;

/** Ranges one region at a time, and tells everyone who listens which beacons are near. */
class BeaconRanging {
  private currentRegion: BeaconRegion | null = null;
  private callbacks = new Map<string, OnBeacons>();
  private nearBeacons: NearBeacon[] = [];
  private stopListening = () => {};
  private stopCount = 0;
  private lastTurn: Promise<unknown> = Promise.resolve();

  isBluetoothOn = () =>
    getBluetoothState().then(
      (state) => state === 'PoweredOn',
      () => false,
    );

  areLocationPermissionsGiven = async () => isGiven(await getLocationPermission());

  areBluetoothScanPermissionsGiven = async () => isGiven(await getBluetoothScanPermission());

  /** Answers the id by which to unregister; null when nothing is ranged, or when a stop came before the start. */
  startRanging = async (region: BeaconRegion, callback: OnBeacons, checksAdapter = true) => {
    const stopsSoFar = this.stopCount;
    const isWanted = () => this.stopCount === stopsSoFar;
    await waitForMS(START_DELAY_MS);
    return this.takeTurn(async () => {
      if (!isWanted() || !(await this.mayRange(checksAdapter))) return null;
      if (!isSameRegion(region, this.currentRegion)) await this.changeRegion(region);
      if (!isWanted()) return null;
      const id = generateCallbackId();
      this.callbacks.set(id, callback);
      return id;
    }).catch((error: unknown) => {
      logProblem('Beacon ranging did not start:', error);
      return null;
    });
  };

  /** Ends it for everyone who listens. */
  stopRanging = () => {
    this.stopCount += 1;
    this.callbacks.clear();
    return this.takeTurn(this.endRanging);
  };

  unregisterCallback = (id: string) => {
    this.callbacks.delete(id);
  };

  /** Starts and stops of pages that follow each other must not overlap. */
  private takeTurn<Result>(work: () => Promise<Result>) {
    const turn = Promise.race([this.lastTurn, waitForMS(MAX_TURN_MS)]).then(work);
    this.lastTurn = turn.catch(() => undefined);
    return turn;
  }

  private mayRange = async (checksAdapter: boolean) => {
    if (checksAdapter && !(await this.isBluetoothOn())) return false;
    // iOS asks for its permission when the ranging starts.
    if (getPlatformName() === 'ios') return true;
    return (await this.areLocationPermissionsGiven()) && (await this.areBluetoothScanPermissionsGiven());
  };

  private changeRegion = async (region: BeaconRegion) => {
    await this.endRanging();
    this.callbacks.clear();
    this.currentRegion = region;
    this.stopListening = onBeaconsRanged(this.hear);
    try {
      await startRanging(region);
    } catch (error) {
      await this.endRanging();
      throw error;
    }
  };

  private endRanging = async () => {
    const isRanging = this.currentRegion !== null;
    this.stopListening();
    this.currentRegion = null;
    this.nearBeacons = [];
    if (isRanging) await stopRanging().catch((error: unknown) => logProblem('Stop beacon ranging failed with', error));
  };

  private hear = (heard: Beacon[]) => {
    this.nearBeacons = updateNearBeacons(this.nearBeacons, heard, Date.now());
    const beacons = this.nearBeacons.map(({ beacon }) => beacon);
    for (const callback of this.callbacks.values()) callback(beacons);
  };
}

export const BeaconService = new BeaconRanging();
