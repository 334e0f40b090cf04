/*
 * Ranges through the native module, which is looked up on each call, so importing this code
 * doesn't need it.
 */
import { getBeaconRanging } from './beaconRanging';
import type { Beacons } from './beacons.types';

export const startRanging: Beacons['startRanging'] = ({ uuid }) => getBeaconRanging().startRanging(uuid);

export const stopRanging: Beacons['stopRanging'] = () => getBeaconRanging().stopRanging();

export const onBeaconsRanged: Beacons['onBeaconsRanged'] = (listener) => {
  const subscription = getBeaconRanging().addListener('onBeaconsRanged', ({ beacons }) => listener(beacons));
  return () => subscription.remove();
};

/**
 * Ignores the listener, but still returns a function, so callers can unsubscribe as usual.
 */
export const watchLocationServices: Beacons['watchLocationServices'] = () => () => {};
