import type { BusinessUnit, GroupActivity, GroupActivityProduct } from '@/foundation/models/records';
import { getDateWithAPIFormat, getEndOfDayByDate, getToday, isToday } from '@/foundation/util/dates';
import type { AskedSchedule, DateRange } from '../store/groupActivities/actions';

type Filters = {
  classes: string[];
  facilities: string[];
  instructors: string[];
  dates: DateRange | null;
};

/** An empty list lets all pass. */
const passes = (chosen: string[], names: (string | undefined)[]) =>
  chosen.length === 0 || names.some((name) => name !== undefined && chosen.includes(name));

export const filterClasses = (
  classes: GroupActivity[],
  { classes: names, facilities, instructors, dates }: Filters,
) => {
  const [first, last] = [dates?.start, dates?.end].map((date) => getDateWithAPIFormat(date || getToday()));
  return classes.filter(({ name, businessUnit, instructors: leaders = [], duration }) => {
    const day = getDateWithAPIFormat(duration?.start);
    return (
      passes(names, [name]) &&
      passes(facilities, [businessUnit?.name]) &&
      passes(
        instructors,
        leaders.map((leader) => leader.name),
      ) &&
      day >= (first ?? '') &&
      day <= (last ?? '')
    );
  });
};

type Facility = Pick<BusinessUnit, 'id' | 'name'>;

/** Of the preferred ones those that the club still has, as it may refuse to answer for another one. */
export const getListedFacilities = (preferred: BusinessUnit[] | null, facilities: BusinessUnit[] | null) => {
  const listed = (preferred ?? []).filter((facility) => facilities?.some(({ id }) => id === facility.id));
  return listed.length > 0 ? listed : (preferred ?? []);
};

/** All that may be chosen, so that choosing another one needs no load. Of two with one name, the preferred one is meant. */
export const getFacilitiesInQuestion = (facilities: Facility[], preferred: Facility[], chosen: string[]) => {
  const isPreferred = (facility: Facility) => preferred.some(({ id }) => id === facility.id);
  const preferredNames = facilities.filter(isPreferred).map(({ name }) => name);
  const others = chosen.filter((name) => !preferredNames.includes(name));
  return facilities.filter((facility) => isPreferred(facility) || others.includes(facility.name));
};

/** The names of the classes that the facilities offer. */
export const getClassOptions = (products: GroupActivityProduct[], facilities: string[]) => {
  const offered = products.filter(({ businessUnits }) => businessUnits?.some(({ name }) => facilities.includes(name)));
  return [...new Set(offered.map(({ name }) => name))];
};

/** Whether a load brought all classes that another one would. */
export const covers = (loaded: AskedSchedule | null, wanted: AskedSchedule) =>
  loaded !== null &&
  loaded.webCategoryId === wanted.webCategoryId &&
  wanted.facilityIds.every((id) => loaded.facilityIds.includes(id)) &&
  getDateWithAPIFormat(loaded.period.start) <= getDateWithAPIFormat(wanted.period.start) &&
  getDateWithAPIFormat(loaded.period.end) >= getDateWithAPIFormat(wanted.period.end);

/** As it is kept: today begins now, and a single day ends at its midnight. */
export const completeRange = ({ start, end }: DateRange): DateRange => ({
  start: isToday(start) ? getToday() : start,
  end: end || getEndOfDayByDate(start),
});
