/*
 * Connects ranging to the simulated phone, which needs only the region's UUID. Both subscribe
 * functions are the phone's own, taken when the module loads.
 */
import type { Beacons } from './beacons.types';
import { simulatedPhone } from './simulatedPhone.web';

export const startRanging: Beacons['startRanging'] = async (region) => simulatedPhone.beacons.startRanging(region.uuid);

export const stopRanging: Beacons['stopRanging'] = async () => simulatedPhone.beacons.stopRanging();

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = simulatedPhone.beacons.onRanged;

export const watchLocationServices: Beacons['watchLocationServices'] = simulatedPhone.beacons.watchLocationServices;
