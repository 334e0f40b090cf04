import { useCallback, useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { ScreenNames } from '@/foundation/navigation/ScreenNames';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { logProblem } from '@/foundation/util/log';
import { onLocationSwitched } from '@/platform/beacons';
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

export function useConnection() {
  const dispatch = useAppDispatch();
  const { goBack, navigate } = useAppNavigation();
  const region = useBeaconRegion();
  const [isBluetoothOn, setIsBluetoothOn] = useState(false);
  const [isLocationOn, setIsLocationOn] = useState(true);
  const [openBTEnableModal, setOpenBTEnableModal] = useState(false);
  const [hasAskedForPermissions, setHasAskedForPermissions] = useState(false);
  const [cardReaders, setCardReaders] = useState<CardReader[]>([]);
  const readersInRange = useAppSelector(
    ({ passages }) => getCardReadersInRange(passages.availableBeacons, passages.cardReaderData),
    shallowEqual,
  );

  const forgetDoors = useCallback(() => {
    void BeaconService.stopRanging();
    dispatch(setAvailableBeacons([]));
  }, [dispatch]);
  useEffect(() => forgetDoors, [forgetDoors]);

  useEffect(
    () =>
      watchBluetoothState((state) => {
        setIsBluetoothOn(state === 'PoweredOn');
        setOpenBTEnableModal(state === 'PoweredOff' || state === 'Unsupported');
        // No scan outlives the adapter: when it is back on, a new one must start.
        if (state !== 'PoweredOn') forgetDoors();
      }),
    [forgetDoors],
  );

  useEffect(() => onLocationSwitched(setIsLocationOn), []);

  useEffect(() => {
    requestMissingPermissions()
      .catch((error: unknown) => logProblem('The permissions for the doors could not be asked for:', error))
      .finally(() => setHasAskedForPermissions(true));
  }, []);

  const hear = useCallback(
    (beacons: Beacon[]) => {
      dispatch(setAvailableBeacons(beacons));
      dispatch(fetchCardReaderDataForBeacons(beacons));
    },
    [dispatch],
  );
  useBeaconRanging(isBluetoothOn && hasAskedForPermissions ? region : null, hear);

  useEffect(
    () => setCardReaders((shown) => updateCardReadersWithoutChangingTheOrder(readersInRange, shown)),
    [readersInRange],
  );

  return {
    cardReaders,
    isLocationOn,
    openBTEnableModal,
    enableBluetooth: () =>
      openBluetoothSettings().catch((error: unknown) => logProblem('The Bluetooth settings did not open:', error)),
    leaveBluetoothOff: () => {
      setOpenBTEnableModal(false);
      navigate(ScreenNames.Settings);
    },
    leave: () => {
      setOpenBTEnableModal(false);
      goBack();
    },
  };
}
