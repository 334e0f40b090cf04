import type { Order } from '@/foundation/models/records';
import type { VyrValueCard } from '@/foundation/models/VyrValueCard';

/** Compares two value cards for `sort`, which then puts the cards that can pay for the order first. */
export const sortValueCardsByValidForOrder = (cardA: VyrValueCard, cardB: VyrValueCard, order: Order | null) =>
  Number(cardB.canPayForOrderByValueCard(order)) - Number(cardA.canPayForOrderByValueCard(order));
