import type { BusinessUnit, GroupActivity, GroupActivityProduct } from '@/foundation/models/records';
import { getDateWithAPIFormat, getEndOfDayByDate, getToday, isToday } from '@/foundation/util/dates';
import type { DateRange, ScheduleQuery } from '../store/groupActivities/actions';

type Filters = {
  classes: string[];
  facilities: string[];
  instructors: string[];
  dates: DateRange | null;
};

/** True if one of the names is selected. An empty selection matches everything. */
const matchesFilter = (selectedNames: string[], names: (string | undefined)[]) =>
  selectedNames.length === 0 || names.some((name) => name !== undefined && selectedNames.includes(name));

/** Returns the classes that match all filters. If no dates are selected, only today's classes match. */
export const filterClasses = (
  classes: GroupActivity[],
  { classes: classNames, facilities, instructors, dates }: Filters,
) => {
  const firstDay = getDateWithAPIFormat(dates?.start || getToday());
  const lastDay = getDateWithAPIFormat(dates?.end || getToday());
  return classes.filter(({ name, businessUnit, instructors: classInstructors = [], duration }) => {
    const day = getDateWithAPIFormat(duration?.start);
    return (
      matchesFilter(classNames, [name]) &&
      matchesFilter(facilities, [businessUnit?.name]) &&
      matchesFilter(
        instructors,
        classInstructors.map((instructor) => instructor.name),
      ) &&
      day >= firstDay &&
      day <= lastDay
    );
  });
};

type Facility = Pick<BusinessUnit, 'id' | 'name'>;

/** Returns the preferred facilities that still exist, because the server may refuse requests for removed ones. Returns
 * all preferred facilities if none is found, for example because the list of facilities hasn't loaded. */
export const getExistingFacilities = (preferred: BusinessUnit[] | null, facilities: BusinessUnit[] | null) => {
  const existing = (preferred ?? []).filter((facility) => facilities?.some(({ id }) => id === facility.id));
  return existing.length > 0 ? existing : (preferred ?? []);
};

/** Returns the facilities whose classes are loaded for the filters: the selected facilities, and all preferred ones, so
 * that selecting another preferred facility needs no new request.
 *
 * The filter only stores names. If a preferred facility has a selected name, others with the same name are left out. */
export const getFacilitiesToLoad = (facilities: Facility[], preferred: Facility[], selectedNames: string[]) => {
  const isPreferred = (facility: Facility) => preferred.some(({ id }) => id === facility.id);
  const preferredNames = facilities.filter(isPreferred).map(({ name }) => name);
  const otherNames = selectedNames.filter((name) => !preferredNames.includes(name));
  return facilities.filter((facility) => isPreferred(facility) || otherNames.includes(facility.name));
};

/** Returns the names of the classes that the given facilities offer. */
export const getClassOptions = (products: GroupActivityProduct[], facilities: string[]) => {
  const offered = products.filter(({ businessUnits }) => businessUnits?.some(({ name }) => facilities.includes(name)));
  return [...new Set(offered.map(({ name }) => name))];
};

/** True if the loaded classes include all classes of the new query, so that nothing has to be loaded. */
export const coversQuery = (loadedQuery: ScheduleQuery | null, newQuery: ScheduleQuery) =>
  loadedQuery !== null &&
  loadedQuery.webCategoryId === newQuery.webCategoryId &&
  newQuery.facilityIds.every((id) => loadedQuery.facilityIds.includes(id)) &&
  getDateWithAPIFormat(loadedQuery.period.start) <= getDateWithAPIFormat(newQuery.period.start) &&
  getDateWithAPIFormat(loadedQuery.period.end) >= getDateWithAPIFormat(newQuery.period.end);

/** Completes a date range that the member has selected in the calendar. If the first day is today, the range starts at
 * the current time. If it has no end, it lasts a single day. */
export const completeDateRange = ({ start, end }: DateRange): DateRange => ({
  start: isToday(start) ? getToday() : start,
  end: end || getEndOfDayByDate(start),
});
