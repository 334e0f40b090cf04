import type { Facility } from '@/ui-kit/rules/facilities';

type RegionFilter = {
  /** The name of the option for all regions, in the member's language. */
  allRegionsValue: string;
  /** The selected region: empty before one is selected, and undefined if the club has no regions to select from. */
  region?: string;
};

/** Returns the facilities that can be added to the preferred ones, which are passed as `excluded`. Returns none before a
 * region is selected. */
export const getFacilitiesToChoose = <Unit extends Facility>(
  facilities: Unit[],
  excluded: Pick<Unit, 'id'>[],
  { allRegionsValue, region = allRegionsValue }: RegionFilter,
) =>
  facilities.filter(
    (facility) =>
      !excluded.some(({ id }) => id === facility.id) &&
      (region === allRegionsValue || (region !== '' && facility.region?.name === region)),
  );
