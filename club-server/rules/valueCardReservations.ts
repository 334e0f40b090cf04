import type { Club } from '../core/club';
import { throwFieldError, throwHttpError } from '../core/httpErrors';
import type { Reservation, StoredOrder, ValueCard } from '../records';
import { getAmountDue, recalculateOrder } from './recalculateOrder';

const isCardEmpty = ({ type, unitsLeft = 0, allowNegativeUnits, amountLeft }: ValueCard) =>
  type === 'UNIT' ? unitsLeft <= 0 && !allowNegativeUnits : !amountLeft?.amount;

/** Throws if a value card can't be used for an order. Cards with units must be reserved before cards with money. */
function throwIfCardUnusable({ clock }: Club, { leftToPay, reservations }: StoredOrder, card: ValueCard) {
  const { isValid, validUntil, type, amountLeft } = card;
  if (reservations.some(({ valueCard }) => valueCard.id === card.id))
    throwHttpError(409, 'VALUE_CARD_ALREADY_RESERVED');
  if (!isValid || (validUntil && validUntil < clock.today())) throwHttpError(409, 'VALUE_CARD_EXPIRED');
  if (isCardEmpty(card)) throwHttpError(409, 'VALUE_CARD_EMPTY');
  if (type === 'AMOUNT' && amountLeft?.currency !== leftToPay.currency)
    throwHttpError(409, 'VALUE_CARD_WRONG_CURRENCY');
  if (type === 'UNIT' && reservations.some(({ valueCard }) => valueCard.type === 'AMOUNT')) {
    throwHttpError(409, 'VALUE_CARD_AFTER_GIFTCARD');
  }
}

/** Reserves a value card to pay for as much of an order as it can. Anybody who knows the number can use the card. */
export function reserveValueCard(club: Club, order: StoredOrder, valueCardNumber: string): Reservation {
  const { valueCards, orders } = club.records;
  const { currency } = order.leftToPay;
  if (!valueCardNumber.trim()) throwFieldError('valueCardNumber', 'FIELD_MANDATORY');
  const valueCard = valueCards.all().find(({ number }) => number === valueCardNumber.trim());
  if (!valueCard) throwFieldError('valueCardNumber', 'ID_NOT_FOUND');
  throwIfCardUnusable(club, order, valueCard);
  if (getAmountDue(order) <= 0) throwHttpError(409, 'NOTHING_LEFT_TO_PAY');
  const id = orders.nextId();
  order.reservations.push({ id, valueCard, amountUsed: { amount: 0, currency }, pays: [] });
  // Recalculating the order removes a reservation that pays for nothing.
  const reservation = recalculateOrder(club, order).reservations.find((candidate) => candidate.id === id);
  return reservation ?? throwHttpError(409, 'VALUE_CARD_NOT_APPLICABLE');
}

export function removeReservation(club: Club, order: StoredOrder, reservationId: number) {
  const remainingReservations = order.reservations.filter(({ id }) => id !== reservationId);
  if (remainingReservations.length === order.reservations.length) throwHttpError(404, 'ID_NOT_FOUND');
  order.reservations = remainingReservations;
  recalculateOrder(club, order);
}

/** Takes the reserved units and amounts off an order's value cards. */
export function chargeReservedCards({ records }: Club, { reservations }: StoredOrder) {
  for (const { valueCard, pays, amountUsed } of reservations) {
    const card = records.valueCards.get(valueCard.id);
    if (card.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) - pays.length;
    else if (card.amountLeft)
      card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount - amountUsed.amount };
  }
}
