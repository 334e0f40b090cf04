import { EntityTypes, getCalendars, listEvents, requestCalendarPermissions } from 'expo-calendar';
import type { AddEventToCalendar, CalendarEvent } from './calendar.types';

async function findWritableCalendar() {
  const calendars = (await getCalendars(EntityTypes.EVENT)).filter((calendar) => calendar.allowsModifications);
  const calendar = calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0];
  if (!calendar) throw new Error('The device has no calendar to write to');
  return calendar;
}

/** The user may choose another calendar in the dialog, so all are searched. */
async function countEvents({ title, start, end }: CalendarEvent) {
  const events = await listEvents(await getCalendars(EntityTypes.EVENT), new Date(start), new Date(end));
  return events.filter((event) => event.title === title).length;
}

/** Android never tells how its dialog ended: an event more than before means that the user has saved it. */
export const addEventToCalendar: AddEventToCalendar = async (event) => {
  const { granted } = await requestCalendarPermissions();
  if (!granted) throw new Error('The app may not use the calendar');
  const calendar = await findWritableCalendar();
  const countBefore = await countEvents(event);
  await calendar.addEventWithForm({
    title: event.title,
    startDate: event.start,
    endDate: event.end,
    startNewActivityTask: false,
  });
  return (await countEvents(event)) > countBefore ? 'saved' : 'canceled';
};
