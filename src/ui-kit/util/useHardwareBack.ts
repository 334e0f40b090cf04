import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/** Calls `goBack` when the phone's own back button is pressed, as long as the screen is focused. */
export function useHardwareBack(goBack: () => void) {
  useFocusEffect(
    useCallback(
      () =>
        onHardwareBack(() => {
          goBack();
          return true; // the press is handled, so nothing else happens
        }),
      [goBack],
    ),
  );
}
