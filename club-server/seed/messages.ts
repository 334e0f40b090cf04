/*
 * Supplies the texts that the club shows: general ones, which are found by their `type`, and
 * opening hours, which share one type and differ by `facility`. `createMessages` joins both lists
 * and numbers them.
 */
import type { Message } from '../records';

const texts: Omit<Message, 'id'>[] = [
  { type: 'bookingTerms', title: 'Booking terms', body: '<p>Come on time, or give your place to somebody else.</p>' },
  { type: 'bookingCancellationTerms', title: 'Cancelling', body: '<p>Cancel at least an hour before the start.</p>' },
  { type: 'waitingListTerms', title: 'Waiting list', body: '<p>You move up when somebody cancels.</p>' },
  { type: 'noShowTerms', title: 'Missed bookings', body: '<p>Three missed bookings stop new ones.</p>' },
  { type: 'orderConfirmation', title: 'Thank you', body: '<p>Your order is on its way to you.</p>' },
  { type: 'registrationTerms', title: 'Registration terms', body: '<p>Be kind, and tell us when you move.</p>' },
  { type: 'subscriptionTerms', title: 'Membership terms', body: '<p>A membership runs until you end it.</p>' },
  {
    type: 'parentalConsentToRegister',
    title: "A parent's consent",
    body: '<p>Somebody who looks after you agrees that you join.</p>',
  },
  { type: 'appInfo', title: 'About the app', body: '<p>Made by otters, for otters.</p>' },
];

/** All facilities except Button Mill (2), so that one facility has no opening hours. */
const openFacilities = [1, 3, 4, 5, 6, 7, 8];
/**
 * The weekend hours vary with the facility: 1 opens at 7 + 1 = 8, 3 at 7 and 5 at 9.
 */
const openingHours = openFacilities.map((facility) => ({
  type: 'openingHours',
  facility,
  title: 'Opening hours',
  body: `<p>Monday to Friday 6–22<br>Weekends ${7 + (facility % 3)}–20</p>`,
}));

/**
 * Ids follow the position, so the nine general texts get 1 to 9 and the opening hours 10 to 16. A
 * new general text shifts the ids of all opening hours.
 */
export const createMessages = (): Message[] =>
  [...texts, ...openingHours].map((text, index) => ({ id: index + 1, ...text }));
