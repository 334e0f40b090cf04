/*
 * Pairs five screen names with components whose modules load through dynamic imports. Each entry
 * hands `lazyScreen` a function rather than a promise, so evaluating that argument starts no
 * import; the `Record` type rejects a missing name.
 */
import { lazyScreen, type ScreenComponent } from './lazyScreen';

export const tabScreens: Record<'Explore' | 'Classes' | 'MyBookings' | 'Info' | 'Profile', ScreenComponent> = {
  Explore: lazyScreen(async () => (await import('@/features/explore/screens/Explore/Explore')).Explore),
  Classes: lazyScreen(
    async () => (await import('@/features/classes/screens/GroupActivities/GroupActivities')).GroupActivities,
  ),
  MyBookings: lazyScreen(async () => (await import('@/features/classes/screens/Bookings/Bookings')).Bookings),
  Info: lazyScreen(async () => (await import('@/features/explore/screens/Info/InfoPage')).InfoPage),
  Profile: lazyScreen(async () => (await import('@/features/accounts/screens/Profile/Profile')).Profile),
};
