import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/** What the system's back key does while the screen is in front. */
export function useHardwareBack(goBack: () => void) {
  useFocusEffect(
    useCallback(
      () =>
        onHardwareBack(() => {
          goBack();
          return true;
        }),
      [goBack],
    ),
  );
}
