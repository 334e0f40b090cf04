import type { Facility } from '@/ui-kit/rules/facilities';

type Filter = {
  /** What stands for every region, in the member's language. */
  all: string;
  /** Undefined where the installation has no regions to choose from. */
  region?: string;
};

/** What a member may still add: nothing before a region is chosen. */
export const getFacilitiesToChoose = <Unit extends Facility>(
  facilities: Unit[],
  preferred: Pick<Unit, 'id'>[],
  { all, region = all }: Filter,
) =>
  facilities.filter(
    (facility) =>
      !preferred.some(({ id }) => id === facility.id) &&
      (region === all || (region !== '' && facility.region?.name === region)),
  );
