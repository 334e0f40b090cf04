import type { Club } from '../core/club';
import type { ClassBooking, ClubClass } from '../records';

type Terms = { order?: number; isDebited: boolean };

/** Books a class whose place is taken already. `order` is that of a priced one. */
export function bookClass({ records }: Club, clubClass: ClubClass, owner: number, { order, isDebited }: Terms) {
  const { id: classId, name, businessUnit, duration, price } = clubClass;
  const id = records.classBookings.nextId();
  const booking: ClassBooking = {
    id,
    owner,
    type: 'groupActivityBooking',
    groupActivity: { id: classId, name },
    businessUnit,
    duration,
    isDebited,
    ...(price && { price }),
    groupActivityBooking: { id, ...(order && { order: { id: order } }) },
  };
  return records.classBookings.add(booking);
}

/** The bookings for which an order holds a class, made before it is paid. */
export const bookingsIn = ({ records }: Club, order: number, classId: number) =>
  records.classBookings.where(
    ({ groupActivity, groupActivityBooking }) =>
      groupActivity.id === classId && groupActivityBooking?.order?.id === order,
  );
