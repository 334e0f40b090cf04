import type { BusinessUnit } from '@/foundation/models/records';

/** The fields of a facility that the functions in this file need. */
export type Facility = Pick<BusinessUnit, 'id' | 'name'> & {
  region?: { name?: string };
  address?: { city?: string };
};
export type FacilityChoice = Pick<BusinessUnit, 'id' | 'name'>;

/** Creates a compare function for `sort` that follows the alphabet of a language and puts missing strings last. */
export const createCompareStrings = (locale: string) => {
  const { compare } = new Intl.Collator(locale);
  return (a?: string | null, b?: string | null) => {
    if (a && b) return compare(a, b);
    return Number(!a) - Number(!b);
  };
};
type Compare = ReturnType<typeof createCompareStrings>;

const getRegion = (facility: Facility) => facility.region?.name;
const toFacilityChoice = ({ id, name }: Facility): FacilityChoice => ({ id, name });
const removeDuplicates = (texts: (string | undefined)[]) => [...new Set(texts)].filter((text) => text !== undefined);

/** Returns the regions that a member can choose from. The first is `allRegionsName`, which stands for all regions. */
export const getRegionNames = (facilities: Facility[] | null | undefined, allRegionsName: string, compare: Compare) =>
  facilities ? removeDuplicates([allRegionsName, ...facilities.map(getRegion).filter(Boolean).sort(compare)]) : [];

const filterByRegion = (
  facilities: Facility[] | null | undefined,
  region: string | undefined,
  allRegionsName: string,
) => (facilities ?? []).filter((facility) => !region || region === allRegionsName || getRegion(facility) === region);

/** Returns the only facility of a region, or null if the region has several facilities or none. */
export const getOnlyFacility = (facilities: Facility[] | null | undefined, region: string, allRegionsName: string) => {
  const [first, ...others] = filterByRegion(facilities, region, allRegionsName);
  return first && others.length === 0 ? toFacilityChoice(first) : null;
};

export const getFacilityOptions = (
  facilities: Facility[] | null | undefined,
  region: string | undefined,
  allRegionsName: string,
  compare: Compare,
) =>
  filterByRegion(facilities, region, allRegionsName)
    .sort((a, b) => compare(a.name, b.name))
    .map(toFacilityChoice);

export const getSelectedBusinessUnit = <Unit extends Facility>(
  selectedId: number | null | undefined,
  facilities: Unit[] | null | undefined,
) => facilities?.find(({ id }) => id === selectedId) ?? facilities?.[0];

/** Returns the facilities in a city or, if no city is given, the facilities without a city. If several facilities have
 * the same name, only the first one is returned. */
export const getFilteredBusinessUnits = <Unit extends Facility>(
  city: string | null | undefined,
  facilities: Unit[] | null | undefined,
) => {
  const facilitiesInCity = facilities?.filter(({ address }) => (address?.city || '') === (city || ''));
  return facilitiesInCity?.filter(
    ({ name }, index) => facilitiesInCity.findIndex((other) => other.name === name) === index,
  );
};
