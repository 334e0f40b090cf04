/*
 * Adds an event through the system's form in the default calendar, once the user has given
 * permission.
 */
import { getDefaultCalendarSync, requestCalendarPermissions } from 'expo-calendar';
import type { AddEventToCalendar } from './calendar.types';

export const addEventToCalendar: AddEventToCalendar = async ({ title, start, end }) => {
  // Adding an event doesn't require reading the others.
  const isWriteOnly = true;
  const { granted } = await requestCalendarPermissions(isWriteOnly);
  if (!granted) throw new Error('No permission to use the calendar');
  const { action } = await getDefaultCalendarSync().addEventWithForm({ title, startDate: start, endDate: end });
  // Any other action counts as canceled.
  return action === 'saved' ? 'saved' : 'canceled';
};
