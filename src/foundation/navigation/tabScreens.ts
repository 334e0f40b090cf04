import type { ComponentType } from 'react';
import { lazyScreen } from './lazyScreen';
import { PendingScreen } from './PendingScreen';

/** What each tab holds, a line per tab. */
export const tabScreens: Record<'Explore' | 'Classes' | 'MyBookings' | 'Info' | 'Profile', ComponentType> = {
  Explore: PendingScreen,
  Classes: PendingScreen,
  MyBookings: PendingScreen,
  Info: PendingScreen,
  Profile: lazyScreen(async () => (await import('@/features/accounts/screens/Profile/Profile')).Profile),
};
