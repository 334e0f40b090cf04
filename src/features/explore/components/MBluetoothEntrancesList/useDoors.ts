import { useState } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useOneAtATime';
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
  const { addDevice } = useCustomerDevice();
  const { setAsPrimaryDevice, ...primaryDeviceModal } = usePrimaryDeviceModal();
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const [isUnlocking, setIsUnlocking] = useState(false);
  const [openUnlockFailedModal, setOpenUnlockFailedModal] = useState(false);
  // A door out of reach is no longer selected.
  const selectedReader = cardReaders.find(({ id }) => id === selectedId);

  const askToTryAgain = () => showToast(t('unlockFail'), 'error', ABOVE_THE_SWITCH);
  const register = useOneAtATime(() => addDevice().catch(askToTryAgain));

  const select = ({ id }: CardReader) => {
    const answers = {
      ALLOWED: () => setSelectedId(id === selectedId ? null : id),
      OTHER_PHONE: setAsPrimaryDevice,
      LOADING: () => undefined,
      LIST_FAILED: () => {
        askToTryAgain();
        if (customerId) void dispatch(getCustomerDevices(customerId));
      },
      NOT_REGISTERED: register,
    };
    answers[getDoorAccess(phones)]();
  };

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
    select,
    isUnlocking,
    unlock,
    openUnlockFailedModal,
    setOpenUnlockFailedModal,
    ...primaryDeviceModal,
  };
}
