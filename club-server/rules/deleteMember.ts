import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import type { Member } from '../records';
import { getTimedEventBookings, getUpcomingBookings } from './upcomingBookings';

/** Returns the reason why a member can't be deleted yet, or undefined. */
function findDeletionObstacle(club: Club, member: Member): string | undefined {
  const { invoices, subscriptions, classBookings, serviceBookings } = club.records;
  const isOwn = ({ owner }: { owner: number }) => owner === member.id;
  const isRunning = ({ statuses }: { statuses: { code: string }[] }) =>
    !statuses.some(({ code }) => code === 'TERMINATED');
  if (invoices.where(({ customer, state }) => customer.id === member.id && state !== 'STATE_DONE').length) {
    return 'An invoice is still unpaid.';
  }
  if (subscriptions.where(isOwn).some(isRunning)) return 'A subscription is still running.';
  const bookings = [...classBookings.all(), ...serviceBookings.all(), ...getTimedEventBookings(club)];
  return getUpcomingBookings(club, member, bookings).length ? 'A booking still lies ahead.' : undefined;
}

/** Erases a member's personal data. Keeps the record and the login tokens, because the app stays logged in and may
 * still load the profile. */
export function deleteMember(club: Club, member: Member) {
  const errorMessage = findDeletionObstacle(club, member);
  if (errorMessage) throwHttpError(409, 'CUSTOMER_DELETE_NOT_ALLOWED', { errorMessage });
  Object.assign(member, {
    customerNumber: '',
    firstName: '',
    lastName: '',
    email: '',
    ssn: null,
    birthDate: null,
    shippingAddress: null,
    mobilePhone: null,
    profileImage: null,
    password: '',
  });
}
