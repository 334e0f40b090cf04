import { createSelector } from '@reduxjs/toolkit';
import type { GroupActivityBooking } from '@/foundation/models/records';
import type { RootState } from '@/foundation/store/types';

/** The member's own bookings by class id, for rows that each look up one. */
export const selectBookingsByClass = createSelector(
  ({ bookings }: RootState) => bookings.bookings,
  (sections) => {
    const byClass = new Map<number, GroupActivityBooking>();
    for (const { data } of sections)
      for (const booking of data) if ('groupActivity' in booking) byClass.set(booking.groupActivity.id, booking);
    return byClass;
  },
);

/** Compare it by its entries. */
export const selectFacilitiesOfClasses = ({ bookings }: RootState) => [
  ...new Set(bookings.groupActivities.flatMap(({ businessUnit }) => businessUnit?.id ?? [])),
];
