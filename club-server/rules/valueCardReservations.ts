import type { Club } from '../core/club';
import { refuse, refuseField } from '../core/httpErrors';
import type { Reservation, StoredOrder, ValueCard } from '../records';
import { amountDue, reckonOrder } from './recalculateOrder';

const isEmpty = ({ type, unitsLeft = 0, allowNegativeUnits, amountLeft }: ValueCard) =>
  type === 'UNIT' ? unitsLeft <= 0 && !allowNegativeUnits : !amountLeft?.amount;

/** Why a card cannot pay for an order; the first reason that holds. */
function refuseCard({ clock }: Club, { leftToPay, reservations }: StoredOrder, card: ValueCard) {
  const { isValid, validUntil, type, amountLeft } = card;
  if (reservations.some(({ valueCard }) => valueCard.id === card.id)) refuse(409, 'VALUE_CARD_ALREADY_RESERVED');
  if (!isValid || (validUntil && validUntil < clock.today())) refuse(409, 'VALUE_CARD_EXPIRED');
  if (isEmpty(card)) refuse(409, 'VALUE_CARD_EMPTY');
  if (type === 'AMOUNT' && amountLeft?.currency !== leftToPay.currency) refuse(409, 'VALUE_CARD_WRONG_CURRENCY');
  if (type === 'UNIT' && reservations.some(({ valueCard }) => valueCard.type === 'AMOUNT')) {
    refuse(409, 'VALUE_CARD_AFTER_GIFTCARD');
  }
}

/** Any card pays for whoever types its number. */
export function reserveValueCard(club: Club, order: StoredOrder, valueCardNumber: string): Reservation {
  const { valueCards, orders } = club.records;
  const { currency } = order.leftToPay;
  if (!valueCardNumber.trim()) refuseField('valueCardNumber', 'FIELD_MANDATORY');
  const valueCard = valueCards.all().find(({ number }) => number === valueCardNumber.trim());
  if (!valueCard) refuseField('valueCardNumber', 'ID_NOT_FOUND');
  refuseCard(club, order, valueCard);
  if (amountDue(order) <= 0) refuse(409, 'NOTHING_LEFT_TO_PAY');
  const id = orders.nextId();
  order.reservations.push({ id, valueCard, amountUsed: { amount: 0, currency }, pays: [] });
  const reservation = reckonOrder(club, order).reservations.find((kept) => kept.id === id);
  return reservation ?? refuse(409, 'VALUE_CARD_NOT_APPLICABLE');
}

export function endReservation(club: Club, order: StoredOrder, reservationId: number) {
  const others = order.reservations.filter(({ id }) => id !== reservationId);
  if (others.length === order.reservations.length) refuse(404, 'ID_NOT_FOUND');
  order.reservations = others;
  reckonOrder(club, order);
}

/** Takes from the cards what they give. */
export function spendReservedCards({ records }: Club, { reservations }: StoredOrder) {
  for (const { valueCard, pays, amountUsed } of reservations) {
    const card = records.valueCards.get(valueCard.id);
    if (card.type === 'UNIT') card.unitsLeft = (card.unitsLeft ?? 0) - pays.length;
    else if (card.amountLeft)
      card.amountLeft = { ...card.amountLeft, amount: card.amountLeft.amount - amountUsed.amount };
  }
}
