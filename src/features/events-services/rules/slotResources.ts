import type { ServiceSlot } from '@/foundation/models/records';

type Slot = Pick<ServiceSlot, 'selectableResources' | 'capacity'>;

/** Returns how many places the member can book at once with the selected coach or court. If that is 0 or unknown,
 * returns the highest capacity of any coach or court at this time, but at least 1. */
export const getMaxQuantity = ({ capacity = [] }: Slot, resourceId: number | undefined) =>
  capacity.find((entry) => entry.resourceId === resourceId)?.availableCapacity ||
  Math.max(1, ...capacity.map(({ availableCapacity }) => availableCapacity));

/** Returns the id of the coach or court for which the price is requested. This is always the first one, even if the
 * member selects another. */
export const getPricedResourceId = ({ selectableResources = [], capacity = [] }: Slot) =>
  selectableResources[0]?.id ?? capacity[0]?.resourceId;
