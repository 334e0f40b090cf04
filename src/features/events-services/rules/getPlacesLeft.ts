import type { ServiceSlot } from '@/foundation/models/records';

/** Returns the number of free places at a bookable time. This is the total capacity of its coaches or courts, or
 * `availableSlots` if their capacity is unknown. */
export const getPlacesLeft = ({ availableSlots = 0, capacity = [] }: Partial<ServiceSlot>) =>
  availableSlots && (capacity.reduce((sum, { availableCapacity }) => sum + availableCapacity, 0) || availableSlots);
