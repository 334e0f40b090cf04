import type { ServiceSlot } from '@/foundation/models/records';

type Offer = Pick<ServiceSlot, 'selectableResources' | 'capacity'>;

/** How many places can be had at once with a coach or a court; where the club does not say, as many as with any. */
export const getMostPlaces = ({ capacity = [] }: Offer, resourceId: number | undefined) =>
  capacity.find((entry) => entry.resourceId === resourceId)?.availableCapacity ||
  Math.max(1, ...capacity.map(({ availableCapacity }) => availableCapacity));

/** The price is that of the first resource, whichever is chosen. */
export const getPricedResource = ({ selectableResources = [], capacity = [] }: Offer) =>
  selectableResources[0]?.id ?? capacity[0]?.resourceId;
