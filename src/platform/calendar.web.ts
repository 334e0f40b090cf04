/*
 * Hands the event to the simulated phone, whose answer is returned.
 */
import type { AddEventToCalendar } from './calendar.types';
import { simulatedPhone } from './simulatedPhone.web';

export const addEventToCalendar: AddEventToCalendar = async (event) => simulatedPhone.calendar.add(event);
