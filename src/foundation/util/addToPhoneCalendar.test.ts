/*
 * Both times carry their own offset, so the result doesn't depend on the machine's time zone:
 * 12:00+01:00 becomes 11:00Z.
 */
import { simulatedPhone } from '@/platform/simulatedPhone.web';
import { addToPhoneCalendar } from './addToPhoneCalendar';

it("passes times to the phone's calendar in UTC", async () => {
  await addToPhoneCalendar('Yoga', { start: '2027-03-04T12:00:00+01:00', end: '2027-03-04T12:00:00Z' });
  expect(simulatedPhone.calendar.events).toEqual([
    { title: 'Yoga', start: '2027-03-04T11:00:00.000Z', end: '2027-03-04T12:00:00.000Z' },
  ]);
});
