/*
 * Defines the tabs of the bar and chooses the one that opens first. `useBottomTabs` keeps the
 * first answer of `getFirstTab` and filters `tabs` by name, so both rely on `TabName`.
 */
import type { ComponentType } from 'react';
import type { TranslationKey } from '@/translations/tables';
import type { GroupActivityBooking, ServiceBooking } from '../models/records';
import {
  ClassesStackNavigator,
  ExploreStackNavigator,
  InfoStackNavigator,
  MyBookingsStackNavigator,
  ProfileStackNavigator,
} from './TabStack';

type Booking = Pick<GroupActivityBooking | ServiceBooking, 'duration'>;

/** If a booking starts within this time, the app opens the bookings first, because the member probably needs them. */
const SOON_MS = 3 * 60 * 60 * 1000;

/**
 * A start in the past also counts, since there is no lower bound. At 12:00 the limit is 15:00, and
 * a start at exactly 15:00 doesn't count. A missing or empty start is skipped, and an unreadable
 * one parses to `NaN`, which fails the comparison.
 */
export const getFirstTab = (bookings: Partial<Booking>[], now = Date.now()): TabName =>
  bookings.some(({ duration }) => duration?.start && Date.parse(duration.start) < now + SOON_MS)
    ? 'MyBookingsStack'
    : 'ExploreStack';

export type TabName = 'ExploreStack' | 'ClassesStack' | 'MyBookingsStack' | 'InfoStack' | 'ProfileStack';
type Tab = {
  name: TabName;
  component: ComponentType;
  icon: 'compass' | 'calendar' | 'clock' | 'info' | 'user';
  label: TranslationKey;
};

/**
 * Filtering in `useBottomTabs` keeps this order.
 */
export const tabs: Tab[] = [
  {
    name: 'ExploreStack',
    component: ExploreStackNavigator,
    icon: 'compass',
    label: 'common:explore',
  },
  {
    name: 'ClassesStack',
    component: ClassesStackNavigator,
    icon: 'calendar',
    label: 'common:classes',
  },
  {
    name: 'MyBookingsStack',
    component: MyBookingsStackNavigator,
    icon: 'clock',
    label: 'common:myBooking',
  },
  { name: 'InfoStack', component: InfoStackNavigator, icon: 'info', label: 'common:info' },
  {
    name: 'ProfileStack',
    component: ProfileStackNavigator,
    icon: 'user',
    label: 'common:profile',
  },
];
