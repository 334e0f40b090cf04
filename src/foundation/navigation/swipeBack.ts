import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import type { ScreenName } from './ScreenNames';

/** Pages that can't be closed with a swipe on an iPhone, because they show the end of a process, or because a swipe
 * would leave all their steps at once. */
const routesWithoutSwipeBack: readonly ScreenName[] = [
  'CreateAccount',
  'OnboardingCompleted',
  'OrderConfirm',
  'PaymentResult',
  'Receipt',
  'ServicesBookingSuccess',
  'Subscription',
];

export const canSwipeBack = (route: string) => !routesWithoutSwipeBack.some((name) => name === route);

/** Disables going back with a swipe while the component is mounted. */
export function useDisableSwipeBack() {
  const { setOptions } = useNavigation<{ setOptions: (options: NativeStackNavigationOptions) => void }>();
  const { name } = useRoute();
  useLayoutEffect(() => {
    setOptions({ gestureEnabled: false });
    return () => setOptions({ gestureEnabled: canSwipeBack(name) });
  }, [setOptions, name]);
}
