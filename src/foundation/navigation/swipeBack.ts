import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import type { ScreenName } from './ScreenNames';

/** An iPhone swipes a whole page away: one that ends something, or one whose steps would go with it, stays. */
const stayingRoutes: readonly ScreenName[] = [
  'CreateAccount',
  'OnboardingCompleted',
  'OrderConfirm',
  'PaymentResult',
  'Receipt',
  'ServicesBookingSuccess',
  'Subscription',
];

export const canSwipeBack = (route: string) => !stayingRoutes.some((name) => name === route);

/** Keeps the page while this is drawn on it. */
export function useNoSwipeBack() {
  const { setOptions } = useNavigation<{ setOptions: (options: NativeStackNavigationOptions) => void }>();
  const { name } = useRoute();
  useLayoutEffect(() => {
    setOptions({ gestureEnabled: false });
    return () => setOptions({ gestureEnabled: canSwipeBack(name) });
  }, [setOptions, name]);
}
