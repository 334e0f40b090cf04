import type { ServiceSlot } from '@/foundation/models/records';

/** What the resources of a time can take together, or the time's own number where they do not say. */
export const getPlacesLeft = ({ availableSlots = 0, capacity = [] }: Partial<ServiceSlot>) =>
  availableSlots && (capacity.reduce((sum, { availableCapacity }) => sum + availableCapacity, 0) || availableSlots);
