import type { BusinessUnit } from '@/foundation/models/records';

/** What these rules read of a facility. */
export type Facility = Pick<BusinessUnit, 'id' | 'name'> & {
  region?: { name?: string };
  address?: { city?: string };
};
export type FacilityChoice = Pick<BusinessUnit, 'id' | 'name'>;

/** Sorts by the rules of a language; what is missing comes last. */
export const createCompareStrings = (locale: string) => {
  const { compare } = new Intl.Collator(locale);
  return (a?: string | null, b?: string | null) => {
    if (a && b) return compare(a, b);
    return Number(!a) - Number(!b);
  };
};
type Compare = ReturnType<typeof createCompareStrings>;

const getRegion = (facility: Facility) => facility.region?.name;
const toChoice = ({ id, name }: Facility): FacilityChoice => ({ id, name });
const withoutRepeats = (texts: (string | undefined)[]) => [...new Set(texts)].filter((text) => text !== undefined);

/** The regions that a member may choose from, led by the one that stands for all of them. */
export const getRegionNames = (facilities: Facility[] | null | undefined, all: string, compare: Compare) =>
  facilities ? withoutRepeats([all, ...facilities.map(getRegion).filter(Boolean).sort(compare)]) : [];

const getFacilitiesIn = (facilities: Facility[] | null | undefined, region: string | undefined, all: string) =>
  (facilities ?? []).filter((facility) => !region || region === all || getRegion(facility) === region);

/** The choice that a region leaves: its only facility, if it has no more. */
export const getOnlyFacility = (facilities: Facility[] | null | undefined, region: string, all: string) => {
  const [first, ...others] = getFacilitiesIn(facilities, region, all);
  return first && others.length === 0 ? toChoice(first) : null;
};

export const getFacilityOptions = (
  facilities: Facility[] | null | undefined,
  region: string | undefined,
  all: string,
  compare: Compare,
) =>
  getFacilitiesIn(facilities, region, all)
    .sort((a, b) => compare(a.name, b.name))
    .map(toChoice);

/** The facility in force; an unknown one gives way to the first. */
export const getSelectedBusinessUnit = <Unit extends Facility>(
  wanted: number | null | undefined,
  facilities: Unit[] | null | undefined,
) => facilities?.find(({ id }) => id === wanted) ?? facilities?.[0];

/** The facilities of a city, or those without one; of several with the same name, the first. */
export const getFilteredBusinessUnits = <Unit extends Facility>(
  city: string | null | undefined,
  facilities: Unit[] | null | undefined,
) => {
  const found = facilities?.filter(({ address }) => (address?.city || '') === (city || ''));
  return found?.filter(({ name }, index) => found.findIndex((other) => other.name === name) === index);
};
