import type { Facility } from '@/ui-kit/rules/facilities';

type RegionFilter = {
  /** The name of the option for all regions, in the member's language. */
  allRegionsValue: string;
  /** The selected region: empty before one is selected, and undefined if the club has no regions to select from. */
  region?: string;
};

/** Returns the facilities of the selected region, without those that are already preferred. */
export const getFacilitiesToChoose = <Unit extends Facility>(
  facilities: Unit[],
  preferred: Pick<Unit, 'id'>[],
  { allRegionsValue, region: selectedRegion }: RegionFilter,
) => {
  if (selectedRegion === '') return []; // the member hasn't selected a region yet
  // Undefined means that the club has no regions.
  const includesAllRegions = selectedRegion === undefined || selectedRegion === allRegionsValue;
  return facilities.filter(({ id, region }) => {
    const isPreferred = preferred.some((facility) => facility.id === id);
    return !isPreferred && (includesAllRegions || region?.name === selectedRegion);
  });
};
