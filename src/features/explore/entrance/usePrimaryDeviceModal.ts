import { useState } from 'react';
import { getCustomerDevices } from '@/features/accounts/store/customer/operations';
import { CustomersService } from '@/foundation/api/CustomersService';
import { orFindMade } from '@/foundation/api/lostResponses';
import { useAppDispatch, useAppSelector, useFields } from '@/foundation/store/hooks';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useSetting } from '@/foundation/store/useSetting';
import { getStartOfDay } from '@/foundation/util/dates';
import { useTranslation } from '@/foundation/util/translator';
import { useOneAtATime } from '@/foundation/util/useIgnoreWhileRunning';
import { getDaysUntilSwitch, getLatestPrimaryDevice } from '../rules/primaryDevice';

type Content = 'OFFER' | 'REFUSAL' | 'CHANGED' | 'FAILED';

/** The dialog through which a member makes this phone the one that opens doors. */
export function usePrimaryDeviceModal() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('bluetoothEntrance');
  const { getLocaleDate } = useDateTimeHelper();
  const customerId = useAppSelector((state) => state.auth.customerId);
  const { devices, customerDevice } = useFields('customer', 'devices', 'customerDevice');
  const unitId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const noOfDays = Number(useSetting('daysBetweenSwitchingPassageDevice', unitId) ?? 0);
  const [content, setContent] = useState<Content>('OFFER');
  const [isOpen, setIsOpen] = useState(false);
  const daysLeft = getDaysUntilSwitch(getLatestPrimaryDevice(devices), noOfDays);

  const changePrimaryDevice = useOneAtATime(async () => {
    if (!customerId || !customerDevice) return;
    try {
      await orFindMade<unknown>(CustomersService.setPrimaryDevice(customerId, customerDevice.id), async () => {
        const { result } = await dispatch(getCustomerDevices(customerId));
        return result && getLatestPrimaryDevice(result)?.id === customerDevice.id;
      });
      setContent('CHANGED');
      await dispatch(getCustomerDevices(customerId));
    } catch {
      setContent('FAILED');
    }
  });

  const message = {
    title: t('changePrimaryDevice').toUpperCase(),
    hideConfirmButton: true,
    cancelText: t('close').toUpperCase(),
    onCancel: () => setIsOpen(false),
  };
  const waitingNote = noOfDays ? `\n\n${t('primaryDeviceChangeModalSecondaryDescription', { noOfDays })}` : '';
  const contents = {
    OFFER: {
      ...message,
      description: t('primaryDeviceChangeModalDescription') + waitingNote,
      hideConfirmButton: false,
      confirmText: t('change').toUpperCase(),
      onConfirm: changePrimaryDevice,
    },
    REFUSAL: {
      ...message,
      title: t('deviceIsNotValid').toUpperCase(),
      description: t('deviceInvalidModalDescription', {
        noOfDays,
        nextChangeableDate: getLocaleDate(getStartOfDay(daysLeft)),
      }),
    },
    CHANGED: { ...message, description: t('primaryDeviceChangeSuccessText'), cancelText: t('okay').toUpperCase() },
    FAILED: { ...message, description: t('primaryDeviceChangeFailedText') },
  };

  return {
    primaryDeviceInfoModalOpen: isOpen,
    primaryDeviceInfoModalDetails: contents[content],
    setAsPrimaryDevice: () => {
      setContent(daysLeft > 0 ? 'REFUSAL' : 'OFFER');
      setIsOpen(true);
    },
  };
}
