import type { ServiceSlot } from '@/foundation/models/records';

/** Returns the number of free places at a bookable time: the total capacity of its coaches or courts. If that is 0 or
 * unknown, returns `availableSlots`. If `availableSlots` is 0, there are no free places in any case. */
export const getPlacesLeft = ({ availableSlots = 0, capacity = [] }: Partial<ServiceSlot>) => {
  if (!availableSlots) return 0;
  const totalCapacity = capacity.reduce((sum, { availableCapacity }) => sum + availableCapacity, 0);
  return totalCapacity || availableSlots;
};
