import { useEffect, useEffectEvent, useState } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { useHasLeftPage } from '@/foundation/util/useHasLeftPage';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { useCustomerDevice } from '../../entrance/useCustomerDevice';
import { usePrimaryDeviceModal } from '../../entrance/usePrimaryDeviceModal';
import type { CardReader } from '../../rules/cardReaders';
import { getDoorAccess } from '../../rules/primaryDevice';
import { openDoor } from '../../store/passages/operations';

/** Moves toasts above the switch that unlocks doors, so that they don't cover it. */
const ABOVE_SWITCH = { bottom: 110 };

/** Lets the member select one of the nearby doors and unlock it. A door can only be selected on the member's primary
 * phone. On any other phone, a press on "Select" opens a dialog that can make this phone the primary one. If the phone
 * isn't registered yet, it is registered first. */
export function useDoors(cardReaders: CardReader[]) {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('bluetoothEntrance');
  const showToast = useShowToast();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const customer = useAppSelector((state) => state.customer);
  const hasLeftPage = useHasLeftPage();
  const { addDevice } = useCustomerDevice();
  const { setAsPrimaryDevice, ...primaryDeviceModal } = usePrimaryDeviceModal();
  const [selectedReaderId, setSelectedReaderId] = useState<number | null>(null);
  /** The door that the member has pressed, until the press is handled. */
  const [pendingReaderId, setPendingReaderId] = useState<number | null>(null);
  const [isUnlocking, setIsUnlocking] = useState(false);
  const [openUnlockFailedModal, setOpenUnlockFailedModal] = useState(false);
  // Undefined if no door is selected, or if the selected door is no longer in range.
  const selectedReader = cardReaders.find(({ id }) => id === selectedReaderId);

  /** Registers this phone, then handles the press on the door again. */
  const registerAndRetry = useIgnoreWhileRunning(async (id: number) => {
    const isRegistered = await addDevice().catch(() => false);
    if (hasLeftPage()) return;
    if (isRegistered) setPendingReaderId(id);
    else showToast(t('phoneNotRegistered'), 'error', ABOVE_SWITCH);
  });

  const access = getDoorAccess(customer);
  const handlePress = useEffectEvent((id: number) => {
    const handlersByAccess = {
      ALLOWED: () => setSelectedReaderId(id === selectedReaderId ? null : id),
      OTHER_PHONE: setAsPrimaryDevice,
      LOADING: () => undefined,
      LIST_FAILED: () => {
        showToast(t('unlockFail'), 'error', ABOVE_SWITCH);
        if (customerId) void dispatch(getCustomerDevices(customerId));
      },
      NOT_REGISTERED: () => registerAndRetry(id),
    };
    void handlersByAccess[access]();
  });
  // What a press does depends on the list of the member's phones, so the press waits while the list is loading.
  useEffect(() => {
    if (pendingReaderId === null || access === 'LOADING') return;
    setPendingReaderId(null);
    handlePress(pendingReaderId);
  }, [pendingReaderId, access]);

  const unlock = useIgnoreWhileRunning(async () => {
    if (!customerId || !selectedReader) return;
    setIsUnlocking(true);
    try {
      await dispatch(openDoor(customerId, selectedReader));
      showToast(`${selectedReader.name} ${t('unlocked')}`, 'success', ABOVE_SWITCH);
    } catch {
      setOpenUnlockFailedModal(true);
    }
    setIsUnlocking(false);
    setSelectedReaderId(null);
  });

  return {
    selectedReader,
    select: ({ id }: CardReader) => setPendingReaderId(id),
    isUnlocking,
    unlock,
    openUnlockFailedModal,
    setOpenUnlockFailedModal,
    ...primaryDeviceModal,
  };
}
