import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { logProblem } from '@/foundation/util/log';
import { reuseIfEqual } from '@/foundation/util/reuseIfEqual';
import type { Beacon } from '@/platform/beacons.types';
import { getPlatformName } from '@/platform/deviceInfo';
import { getCardReadersInRange } from '../rules/cardReaders';
import { fetchCardReaderDataForBeacons } from '../store/passages/operations';
import { BeaconService } from './BeaconService';
import { useBeaconRanging } from './useBeaconRanging';
import { useBeaconRegion } from './useBeaconRegion';

/** Returns the card readers near the phone while Explore is focused. Never requests a permission, because only the page
 * that unlocks doors should do that. */
export function useBeaconScannerForExplorePage(enabled: boolean) {
  const dispatch = useAppDispatch();
  const region = useBeaconRegion();
  const cardReaderData = useAppSelector((state) => state.passages.cardReaderData);
  const [isLocationAllowed, setIsLocationAllowed] = useState(false);
  const [beacons, setBeacons] = useState<Beacon[]>([]);

  useFocusEffect(
    useCallback(() => {
      if (!enabled) return undefined;
      let isFocused = true;
      BeaconService.areLocationPermissionsGiven()
        .then((isAllowed) => isFocused && setIsLocationAllowed(isAllowed))
        .catch((error: unknown) => logProblem('The location permission could not be read:', error));
      return () => {
        isFocused = false;
        void BeaconService.stopRanging(); // `useBeaconRanging` starts it, but doesn't stop it
        setIsLocationAllowed(false);
        setBeacons([]);
      };
    }, [enabled]),
  );

  const handleBeacons = useCallback(
    (nearbyBeacons: Beacon[]) => {
      setBeacons((previous) => reuseIfEqual(previous, nearbyBeacons));
      dispatch(fetchCardReaderDataForBeacons(nearbyBeacons));
    },
    [dispatch],
  );
  // On iOS, checking whether Bluetooth is on would trigger a permission request.
  const shouldCheckBluetooth = getPlatformName() !== 'ios';
  useBeaconRanging(isLocationAllowed ? region : null, handleBeacons, shouldCheckBluetooth);

  return useMemo(() => getCardReadersInRange(beacons, cardReaderData), [beacons, cardReaderData]);
}
