import { EntityTypes, getCalendars, listEvents, requestCalendarPermissions } from 'expo-calendar';
import type { AddEventToCalendar, CalendarEvent } from './calendar.types';

async function findWritableCalendar() {
  const calendars = (await getCalendars(EntityTypes.EVENT)).filter((calendar) => calendar.allowsModifications);
  const calendar = calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0];
  if (!calendar) throw new Error('The phone has no calendar that can be changed');
  return calendar;
}

/** Counts the events with this title and time in all calendars, because the user can choose any of them in the
 * dialog. */
async function countEvents({ title, start, end }: CalendarEvent) {
  const events = await listEvents(await getCalendars(EntityTypes.EVENT), new Date(start), new Date(end));
  return events.filter((event) => event.title === title).length;
}

/** Android doesn't report whether the user saved the event, so this checks if there is one more event than before. */
export const addEventToCalendar: AddEventToCalendar = async (event) => {
  const { granted } = await requestCalendarPermissions();
  if (!granted) throw new Error('No permission to use the calendar');
  const calendar = await findWritableCalendar();
  const countBefore = await countEvents(event);
  await calendar.addEventWithForm({
    title: event.title,
    startDate: event.start,
    endDate: event.end,
    startNewActivityTask: false, // otherwise the promise would resolve while the dialog is still open
  });
  return (await countEvents(event)) > countBefore ? 'saved' : 'canceled';
};
