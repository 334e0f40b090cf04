import { useState } from 'react';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useTrackPayment } from '@/foundation/store/auth/paymentsInProgress';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useSetting } from '@/foundation/store/useSetting';
import { addToPhoneCalendar } from '@/foundation/util/addToPhoneCalendar';
import { SOMETHING_WENT_WRONG } from '@/foundation/util/errors';
import { useTranslation } from '@/foundation/util/translator';
import { useIgnoreWhileRunning } from '@/foundation/util/useIgnoreWhileRunning';
import { useInstructors } from '../../useInstructors';

/** Keeps the toast above the buttons of the page. */
const aboveButtons = { marginBottom: 160 };

/** Returns what the page shows about the class that the member has just booked, and what its buttons do. */
export function useBookingSuccess() {
  const { t } = useTranslation();
  const showToast = useShowToast();
  const { navigate } = useAppNavigation();
  const { groupActivity, businessUnitId, isValueCard, valueCardApplied } = useRouteParams('BookingSuccess');
  // After a payment with a value card, keeps the member logged in while they see this page, even if the server ends
  // their login.
  useTrackPayment(Boolean(isValueCard));
  const showInstructor = Boolean(useSetting('showGroupActivityEmployeeResourceNames', businessUnitId));
  const showRoomName = Boolean(useSetting('showGroupActivityRoomResourceNames', businessUnitId));
  const instructors = useInstructors(groupActivity);
  const [isInCalendar, setIsInCalendar] = useState(false);

  const addToCalendar = async () => {
    if (!groupActivity) return;
    try {
      const result = await addToPhoneCalendar(groupActivity.name, groupActivity.duration);
      if (result !== 'saved') return; // the member has closed the phone's dialog without saving
      setIsInCalendar(true);
      showToast(t('bookingSuccessPage:bookingSuccess'), 'success', aboveButtons);
    } catch {
      showToast(t(`errors:${SOMETHING_WENT_WRONG}`), 'error', aboveButtons);
    }
  };

  return {
    groupActivity,
    instructors: showInstructor ? instructors : [],
    showRoomName,
    valueCard: isValueCard ? valueCardApplied : undefined,
    isInCalendar,
    addToCalendar: useIgnoreWhileRunning(addToCalendar),
    openClasses: () => {
      const [screen, params] = getNavigationArgsForClassesPage();
      navigate('BottomTab', { screen, params });
    },
  };
}
