import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import type { Member } from '../records';
import { datedEventBookings, upcoming } from './upcomingBookings';

/** Why a member must stay for now. */
function reasonToStay(club: Club, member: Member): string | undefined {
  const { invoices, subscriptions, classBookings, serviceBookings } = club.records;
  const isOwn = ({ owner }: { owner: number }) => owner === member.id;
  const isRunning = ({ statuses }: { statuses: { code: string }[] }) =>
    !statuses.some(({ code }) => code === 'TERMINATED');
  const bookings = [...classBookings.all(), ...serviceBookings.all(), ...datedEventBookings(club)];
  if (invoices.where(({ customer, state }) => customer.id === member.id && state !== 'STATE_DONE').length) {
    return 'An invoice is still unpaid.';
  }
  if (subscriptions.where(isOwn).some(isRunning)) return 'A subscription is still running.';
  return upcoming(club, member, bookings).length ? 'A booking still lies ahead.' : undefined;
}

/** Blanks who it was. Tokens stay good, because the app stays signed in. */
export function deleteMember(club: Club, member: Member) {
  const errorMessage = reasonToStay(club, member);
  if (errorMessage) refuse(409, 'CUSTOMER_DELETE_NOT_ALLOWED', { errorMessage });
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
