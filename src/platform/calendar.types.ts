/** `start` and `end` are ISO timestamps. */
export type CalendarEvent = { title: string; start: string; end: string };

/** Opens the phone's dialog for a new event. Rejects if the user doesn't let the app use the calendar. */
export type AddEventToCalendar = (event: CalendarEvent) => Promise<'saved' | 'canceled'>;
