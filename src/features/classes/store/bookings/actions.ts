/*
 * Defines the operations and the action through which bookings and booking resources reach the
 * store, with the type of data that each operation delivers. Group activities, services and events
 * have an operation each, and `GET_BOOKINGS` carries them combined into day sections.
 */
import { createAction } from '@reduxjs/toolkit';
import type {
  BookingResource,
  EventBooking,
  GroupActivityBooking,
  Period,
  ServiceBooking,
} from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';
import type { DaySection } from '@/foundation/util/daySections';

/** One of the times at which a booked event takes place. */
export type EventBookingOccasion = Pick<
  EventBooking,
  'id' | 'price' | 'quantity' | 'businessUnit' | 'event' | 'participants'
> & { booking: EventBooking; duration: Period };
/**
 * Events take part as single occasions, not as whole bookings. `booking` leads from an occasion
 * back to its `EventBooking`.
 */
export type UpcomingBooking = GroupActivityBooking | ServiceBooking | EventBookingOccasion;

export const GET_GROUP_ACTIVITY_BOOKINGS = operation<GroupActivityBooking[]>('GET_GROUP_ACTIVITY_BOOKINGS');
export const GET_SERVICES_BOOKINGS = operation<ServiceBooking[]>('GET_SERVICES_BOOKINGS');
export const GET_EVENTS_BOOKINGS = operation<EventBooking[]>('GET_EVENTS_BOOKINGS');
export const GET_BOOKINGS = operation<DaySection<UpcomingBooking>[]>('GET_BOOKINGS');
export const GET_BOOKINGS_RESOURCES = operation<BookingResource[]>('GET_BOOKINGS_RESOURCES');
export const resetGetBookingsLoadingState = createAction('RESET_GET_BOOKINGS_LOADING_STATE');
