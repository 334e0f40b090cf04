/*
 * Runs the door search behind the connection page. Bluetooth state and permissions decide whether
 * ranging gets a region; found beacons go to the store, where a selector combines them with card
 * reader data. The resulting readers are merged into local state, which is what the page shows.
 */
import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { logProblem } from '@/foundation/util/log';
import { watchLocationServices } from '@/platform/beacons';
import type { Beacon } from '@/platform/beacons.types';
import { openBluetoothSettings, watchBluetoothState } from '@/platform/bluetooth';
import { BeaconService } from '../../entrance/BeaconService';
import { requestMissingPermissions } from '../../entrance/requestMissingPermissions';
import { useBeaconRanging } from '../../entrance/useBeaconRanging';
import { useBeaconRegion } from '../../entrance/useBeaconRegion';
import {
  type CardReader,
  getCardReadersInRange,
  updateCardReadersWithoutChangingTheOrder,
} from '../../rules/cardReaders';
import { setAvailableBeacons } from '../../store/passages/actions';
import { fetchCardReaderDataForBeacons } from '../../store/passages/operations';

/** Searches for nearby doors while the page is open, and asks the member to turn on Bluetooth if it is off. */
export function useConnection() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const region = useBeaconRegion();
  // Starts as false, so no region is handed to the ranging before the watcher reports 'PoweredOn'.
  const [isBluetoothOn, setIsBluetoothOn] = useState(false);
  // Starts as true, so the page doesn't claim that location is off before the first report.
  const [isLocationOn, setIsLocationOn] = useState(true);
  const [openBTEnableModal, setOpenBTEnableModal] = useState(false);
  const [hasRequestedPermissions, setHasRequestedPermissions] = useState(false);
  const [cardReaders, setCardReaders] = useState<CardReader[]>([]);
  // `shallowEqual` keeps the previous result while its entries are the same, so the merging effect
  // below doesn't run after unrelated store changes.
  const readersInRange = useAppSelector(
    ({ passages }) => getCardReadersInRange(passages.availableBeacons, passages.cardReaderData),
    shallowEqual,
  );

  // Emptying the stored beacons matters as much as ending the scan, since the readers in range are
  // derived from them.
  const stopSearch = useCallback(() => {
    void BeaconService.stopRanging();
    dispatch(setAvailableBeacons([]));
  }, [dispatch]);
  // The effect does nothing on mount. It hands over `stopSearch` as its cleanup, which ends the
  // search when the page unmounts.
  useEffect(() => stopSearch, [stopSearch]);

  useEffect(
    () =>
      watchBluetoothState((state) => {
        setIsBluetoothOn(state === 'PoweredOn');
        setOpenBTEnableModal(state === 'PoweredOff' || state === 'Unsupported');
        // Turning Bluetooth off ends the scan. Without this call, `BeaconService` would think that the scan is still
        // running, and would not start a new one once Bluetooth is on again.
        if (state !== 'PoweredOn') stopSearch();
      }),
    [stopSearch],
  );

  useEffect(() => watchLocationServices(setIsLocationOn), []);

  // The flag is set in `finally`, so a failed request is logged and doesn't block the search
  // forever.
  useEffect(() => {
    requestMissingPermissions()
      .catch((error: unknown) => logProblem('The permissions for finding doors could not be requested:', error))
      .finally(() => setHasRequestedPermissions(true));
  }, []);

  // The beacons are stored before the reader data is requested, so the selector can already match
  // them with data that was loaded earlier.
  const handleBeacons = useCallback(
    (beacons: Beacon[]) => {
      dispatch(setAvailableBeacons(beacons));
      dispatch(fetchCardReaderDataForBeacons(beacons));
    },
    [dispatch],
  );
  useBeaconRanging(isBluetoothOn && hasRequestedPermissions ? region : null, handleBeacons);

  // The readers already shown are an input here, because their order has to survive an update. A
  // door must not move away under the member's finger.
  useEffect(
    () => setCardReaders((shownReaders) => updateCardReadersWithoutChangingTheOrder(readersInRange, shownReaders)),
    [readersInRange],
  );

  return {
    cardReaders,
    isLocationOn,
    openBTEnableModal,
    enableBluetooth: () =>
      openBluetoothSettings().catch((error: unknown) => logProblem('The Bluetooth settings did not open:', error)),
    declineBluetooth: () => {
      setOpenBTEnableModal(false);
      navigate(ScreenNames.Settings);
    },
    leavePage: () => {
      setOpenBTEnableModal(false);
      goBack();
    },
  };
}
