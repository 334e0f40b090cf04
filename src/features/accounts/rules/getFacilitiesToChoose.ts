import type { Facility } from '@/ui-kit/rules/facilities';

type RegionFilter = {
  /** The name of the option for all regions, in the member's language. */
  allRegionsValue: string;
  /** The selected region: empty before one is selected, and undefined if the club has no regions to select from. */
  region?: string;
};

/** Returns the facilities of the selected region that aren't among the preferred ones yet. Returns none before a region
 * is selected. */
export const getFacilitiesToChoose = <Unit extends Facility>(
  facilities: Unit[],
  preferred: Pick<Unit, 'id'>[],
  { allRegionsValue, region = allRegionsValue }: RegionFilter,
) =>
  facilities.filter((facility) => {
    const isPreferred = preferred.some(({ id }) => id === facility.id);
    const isInRegion = region === allRegionsValue || (region !== '' && facility.region?.name === region);
    return isInRegion && !isPreferred;
  });
