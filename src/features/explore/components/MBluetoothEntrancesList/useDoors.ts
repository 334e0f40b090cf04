import { useEffect, useEffectEvent, useState } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useIsLeft } from '@/foundation/util/useHasLeftPage';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { useCustomerDevice } from '../../entrance/useCustomerDevice';
import { usePrimaryDeviceModal } from '../../entrance/usePrimaryDeviceModal';
import type { CardReader } from '../../rules/cardReaders';
import { getDoorAccess } from '../../rules/primaryDevice';
import { openDoor } from '../../store/passages/operations';

/** Toasts stand above the switch: the next member at the door may need it at once. */
const ABOVE_THE_SWITCH = { bottom: 110 };

/** Which door the member has chosen, and what opens it. */
export function useDoors(cardReaders: CardReader[]) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('bluetoothEntrance');
  const showToast = useShowToast();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const phones = useAppSelector((state) => state.customer);
  const isLeft = useIsLeft();
  const { addDevice } = useCustomerDevice();
  const { setAsPrimaryDevice, ...primaryDeviceModal } = usePrimaryDeviceModal();
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const [pressedId, setPressedId] = useState<number | null>(null);
  const [isUnlocking, setIsUnlocking] = useState(false);
  const [openUnlockFailedModal, setOpenUnlockFailedModal] = useState(false);
  // A door out of reach is no longer selected.
  const selectedReader = cardReaders.find(({ id }) => id === selectedId);

  const register = useOneAtATime(async (id: number) => {
    const isRegistered = await addDevice().catch(() => false);
    if (isLeft()) return;
    if (isRegistered) setPressedId(id);
    else showToast(t('phoneNotRegistered'), 'error', ABOVE_THE_SWITCH);
  });

  const access = getDoorAccess(phones);
  const answerPress = useEffectEvent((id: number) => {
    const answers = {
      ALLOWED: () => setSelectedId(id === selectedId ? null : id),
      OTHER_PHONE: setAsPrimaryDevice,
      LOADING: () => undefined,
      LIST_FAILED: () => {
        showToast(t('unlockFail'), 'error', ABOVE_THE_SWITCH);
        if (customerId) void dispatch(getCustomerDevices(customerId));
      },
      NOT_REGISTERED: () => register(id),
    };
    void answers[access]();
  });
  // Others load the list of phones, too: whoever presses meanwhile is answered when it is there.
  useEffect(() => {
    if (pressedId === null || access === 'LOADING') return;
    setPressedId(null);
    answerPress(pressedId);
  }, [pressedId, access]);

  const unlock = useOneAtATime(async () => {
    if (!customerId || !selectedReader) return;
    setIsUnlocking(true);
    try {
      await dispatch(openDoor(customerId, selectedReader));
      showToast(`${selectedReader.name} ${t('unlocked')}`, 'success', ABOVE_THE_SWITCH);
    } catch {
      setOpenUnlockFailedModal(true);
    }
    setIsUnlocking(false);
    setSelectedId(null);
  });

  return {
    selectedReader,
    select: ({ id }: CardReader) => setPressedId(id),
    isUnlocking,
    unlock,
    openUnlockFailedModal,
    setOpenUnlockFailedModal,
    ...primaryDeviceModal,
  };
}
