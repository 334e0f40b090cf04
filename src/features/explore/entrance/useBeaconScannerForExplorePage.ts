import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { logProblem } from '@/foundation/util/log';
import { keepEqual } from '@/foundation/util/reuseIfEqual';
import type { Beacon } from '@/platform/beacons.types';
import { getPlatformName } from '@/platform/deviceInfo';
import { getCardReadersInRange } from '../rules/cardReaders';
import { fetchCardReaderDataForBeacons } from '../store/passages/operations';
import { BeaconService } from './BeaconService';
import { useBeaconRanging } from './useBeaconRanging';
import { useBeaconRegion } from './useBeaconRegion';

/** The doors near a member who looks at the page. It never asks for a permission: the entrance page does. */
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
        .then((isGiven) => isFocused && setIsLocationAllowed(isGiven))
        .catch((error: unknown) => logProblem('The location permission could not be read:', error));
      return () => {
        isFocused = false;
        void BeaconService.stopRanging();
        setIsLocationAllowed(false);
        setBeacons([]);
      };
    }, [enabled]),
  );

  const hear = useCallback(
    (heard: Beacon[]) => {
      setBeacons((known) => keepEqual(known, heard));
      dispatch(fetchCardReaderDataForBeacons(heard));
    },
    [dispatch],
  );
  // On iOS, asking for the adapter's state asks for a permission.
  useBeaconRanging(isLocationAllowed ? region : null, hear, getPlatformName() !== 'ios');

  return useMemo(() => getCardReadersInRange(beacons, cardReaderData), [beacons, cardReaderData]);
}
