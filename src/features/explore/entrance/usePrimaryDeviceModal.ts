/*
 * Keeps two pieces of state, whether the dialog is open and which of four texts it shows, and
 * derives the dialog's props from them at every render. The page calls `setAsPrimaryDevice`, which
 * picks the offer or the refusal from the days left to wait. Confirming the offer sends the change
 * to the server, and the outcome replaces the text while the dialog stays open. The days left come
 * from the list of phones in the store.
 */
import { useState } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { CustomersService } from '@/foundation/api/CustomersService';
import { recoverLostResponse } from '@/foundation/api/lostResponses';
import { useAppDispatch, useAppSelector, useSliceFields } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { getStartOfDay } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { getDaysUntilDeviceChange, getLatestPrimaryDevice } from '../rules/primaryDevice';

/**
 * OFFER and REFUSAL are chosen when the dialog opens. CHANGED and FAILED can only follow a
 * confirmed OFFER.
 */
type Content = 'OFFER' | 'REFUSAL' | 'CHANGED' | 'FAILED';

/** Provides the dialog in which a member makes this phone the primary one, the only one that can open doors.
 * `setAsPrimaryDevice` only opens the dialog. */
export function usePrimaryDeviceModal() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('bluetoothEntrance');
  const { getLocaleDate } = useDateTimeHelper();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const { devices, customerDevice } = useSliceFields('customer', 'devices', 'customerDevice');
  const unitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  /** How many days must pass between two changes of the primary phone. */
  const noOfDays = Number(useSetting('daysBetweenSwitchingPassageDevice', unitId) ?? 0);
  const [content, setContent] = useState<Content>('OFFER');
  const [isOpen, setIsOpen] = useState(false);
  // 0 while the list is still null or no phone has been primary, so the member then gets the
  // offer.
  const daysUntilChange = getDaysUntilDeviceChange(getLatestPrimaryDevice(devices), noOfDays);

  const changePrimaryDevice = useIgnoreWhileRunning(async () => {
    // Without a registered phone there is no id to send, so the offer stays on the screen
    // unchanged.
    if (!customerId || !customerDevice) return;
    try {
      // If the response is lost, the list of devices shows whether this phone has become the primary one.
      await recoverLostResponse<unknown>(CustomersService.setPrimaryDevice(customerId, customerDevice.id), async () => {
        const { result } = await dispatch(getCustomerDevices(customerId));
        // Compares the phone that is primary now with this one. If the list can't be loaded
        // either, the value is falsy and confirms nothing.
        return result && getLatestPrimaryDevice(result)?.id === customerDevice.id;
      });
      // Set before the list is loaded again, so that the member sees the success without waiting
      // for that request.
      setContent('CHANGED');
      await dispatch(getCustomerDevices(customerId));
    } catch {
      setContent('FAILED');
    }
  });

  const commonProps = {
    title: t('changePrimaryDevice').toUpperCase(),
    hideConfirmButton: true,
    cancelText: t('close').toUpperCase(),
    onCancel: () => setIsOpen(false),
  };
  const waitingPeriodNote = noOfDays ? `\n\n${t('primaryDeviceChangeModalSecondaryDescription', { noOfDays })}` : '';
  const propsByContent = {
    OFFER: {
      ...commonProps,
      description: t('primaryDeviceChangeModalDescription') + waitingPeriodNote,
      hideConfirmButton: false,
      confirmText: t('change').toUpperCase(),
      onConfirm: changePrimaryDevice,
    },
    REFUSAL: {
      ...commonProps,
      title: t('deviceIsNotValid').toUpperCase(),
      description: t('deviceInvalidModalDescription', {
        noOfDays,
        nextChangeableDate: getLocaleDate(getStartOfDay(daysUntilChange)),
      }),
    },
    CHANGED: { ...commonProps, description: t('primaryDeviceChangeSuccessText'), cancelText: t('okay').toUpperCase() },
    FAILED: { ...commonProps, description: t('primaryDeviceChangeFailedText') },
  };

  return {
    primaryDeviceInfoModalOpen: isOpen,
    primaryDeviceInfoModalDetails: propsByContent[content],
    setAsPrimaryDevice: () => {
      // With 7 days to wait and a change 3 days ago, 4 days are left and the refusal appears.
      // Choosing here also replaces a CHANGED or FAILED text from the previous opening, because
      // closing the dialog keeps `content`.
      setContent(daysUntilChange > 0 ? 'REFUSAL' : 'OFFER');
      setIsOpen(true);
    },
  };
}
