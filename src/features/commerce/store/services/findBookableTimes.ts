import { ServicesService } from '@/foundation/api/ServicesService';
import type { Period, ServiceSlot } from '@/foundation/models/records';
import {
  getDurationInHours,
  getEndOfDay,
  getStartOfDay,
  getToday,
  HOURS_FOR_WEEK,
  isToday,
  subtractHoursFromDate,
} from '@/foundation/util/dates';
import type { BookableTime } from './actions';

const WEEKS_TO_SEARCH = 8;

/** Shortens a period to 168 hours, which is the most that the server accepts. The week in which the clocks go back has
 * 169 hours. Despite its name, `subtractHoursFromDate` only subtracts the hours that exceed a week. */
const limitToOneWeek = (start: string, end: string): Period => {
  const hours = getDurationInHours(start, end);
  return { start, end: hours > HOURS_FOR_WEEK ? subtractHoursFromDate(end, hours) : end };
};

const getEarliest = (slots: ServiceSlot[]) =>
  slots.reduce((earliest, slot) =>
    Date.parse(slot.duration.start) < Date.parse(earliest.duration.start) ? slot : earliest,
  );

/** Finds the first day within eight weeks on which one of the services can be booked. Returns all bookable times of the
 * two weeks from that day on, sorted by service. `names` are the names of the services.
 *
 * Failed requests are ignored as long as there are any times to return. Otherwise the first error is thrown. The search
 * for the first day also throws it as soon as all requests for one week have failed. */
export const findBookableTimes = async (serviceIds: number[], businessUnit: number, names: string[]) => {
  const failures: unknown[] = [];
  const fetchSlots = async (serviceId: number, week: Period) => {
    try {
      return await ServicesService.getServiceItemSuggestions(serviceId, businessUnit, week);
    } catch (error) {
      failures.push(error);
      return [];
    }
  };

  const findFirstDay = async () => {
    for (let day = 0; day < WEEKS_TO_SEARCH * 7; day += 7) {
      const week = limitToOneWeek(day === 0 ? getToday() : getStartOfDay(day), getEndOfDay(day + 7));
      const failureCountBefore = failures.length;
      const slots = (await Promise.all(serviceIds.map((serviceId) => fetchSlots(serviceId, week)))).flat();
      if (failures.length > 0 && failures.length - failureCountBefore === serviceIds.length) throw failures[0];
      if (slots.length > 0) {
        const { start } = getEarliest(slots).duration;
        return isToday(start) ? getToday() : getStartOfDay(0, start);
      }
    }
    return null;
  };

  const findTimesFrom = async (firstDay: string) => {
    const twoWeeks = [
      limitToOneWeek(firstDay, getEndOfDay(7, firstDay)),
      limitToOneWeek(getStartOfDay(7, firstDay), getEndOfDay(14, firstDay)),
    ];
    const times: BookableTime[] = [];
    for (const [index, serviceId] of serviceIds.entries()) {
      const slots = (await Promise.all(twoWeeks.map((week) => fetchSlots(serviceId, week)))).flat();
      times.push(...slots.map((slot) => ({ ...slot, name: names[index] ?? '', serviceId })));
    }
    return times;
  };

  const firstDay = await findFirstDay();
  const times = firstDay ? await findTimesFrom(firstDay) : [];
  if (times.length === 0 && failures.length > 0) throw failures[0];
  return times;
};
