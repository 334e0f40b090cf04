/** Start and end are instants in ISO form. */
export type CalendarEvent = { title: string; start: string; end: string };

/** Opens the device's own dialog for a new event; fails when the user keeps the calendar closed to the app. */
export type AddEventToCalendar = (event: CalendarEvent) => Promise<'saved' | 'canceled'>;
