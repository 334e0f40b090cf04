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
import type { FreeTime } from './actions';

const WEEKS_TO_SEARCH = 8;

/** The server looks through one week at most, and the week in which the clock goes back is longer. */
const getWeek = (start: string, end: string): Period => {
  const hours = getDurationInHours(start, end);
  return { start, end: hours > HOURS_FOR_WEEK ? subtractHoursFromDate(end, hours) : end };
};

const getEarliest = (slots: ServiceSlot[]) =>
  slots.reduce((earliest, slot) =>
    Date.parse(slot.duration.start) < Date.parse(earliest.duration.start) ? slot : earliest,
  );

/** Finds the first day with a free time within eight weeks, and gives the free times of two weeks from there on,
 * service by service. A request that fails counts as a week without free times, unless nothing is found: then the search
 * has failed, too. A week without any answer ends it. */
export const findFreeTimes = async (serviceIds: number[], businessUnit: number, names: string[]) => {
  const failures: unknown[] = [];
  const ask = async (serviceId: number, week: Period) => {
    try {
      return await ServicesService.getServiceItemSuggestions(serviceId, businessUnit, week);
    } catch (error) {
      failures.push(error);
      return [];
    }
  };

  const findFirstDay = async () => {
    for (let day = 0; day < WEEKS_TO_SEARCH * 7; day += 7) {
      const week = getWeek(day === 0 ? getToday() : getStartOfDay(day), getEndOfDay(day + 7));
      const earlierFailures = failures.length;
      const slots = (await Promise.all(serviceIds.map((serviceId) => ask(serviceId, week)))).flat();
      if (failures.length > 0 && failures.length - earlierFailures === serviceIds.length) throw failures[0];
      if (slots.length > 0) {
        const { start } = getEarliest(slots).duration;
        return isToday(start) ? getToday() : getStartOfDay(0, start);
      }
    }
    return null;
  };

  const findFrom = async (firstDay: string) => {
    const fortnight = [
      getWeek(firstDay, getEndOfDay(7, firstDay)),
      getWeek(getStartOfDay(7, firstDay), getEndOfDay(14, firstDay)),
    ];
    const found: FreeTime[] = [];
    for (const [index, serviceId] of serviceIds.entries()) {
      const slots = (await Promise.all(fortnight.map((week) => ask(serviceId, week)))).flat();
      found.push(...slots.map((slot) => ({ ...slot, name: names[index] ?? '', serviceId })));
    }
    return found;
  };

  const firstDay = await findFirstDay();
  const found = firstDay ? await findFrom(firstDay) : [];
  if (found.length === 0 && failures.length > 0) throw failures[0];
  return found;
};
