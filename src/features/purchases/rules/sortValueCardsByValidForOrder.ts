import type { Order } from '@/foundation/models/records';
import type { VyrValueCard } from '@/foundation/models/VyrValueCard';

/** Puts the cards that can pay for the order first; among equals their order stays. */
export const sortValueCardsByValidForOrder = (one: VyrValueCard, other: VyrValueCard, order: Order | null) =>
  Number(other.canPayForOrderByValueCard(order)) - Number(one.canPayForOrderByValueCard(order));
