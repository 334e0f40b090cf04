import type { Club } from '../core/club';
import { refuse } from '../core/httpErrors';
import { addMonths } from '../core/time';
import type { Card } from '../records';
import { consentsOf } from './paymentConsents';

const monthsOfCard = 36;

/** The card from which the company of a facility takes its money. */
export function cardAt(club: Club, member: number, facility: number): Card {
  const seller = club.records.facilities.get(facility).company.id;
  return consentsOf(club, 'CARD', member).find(({ company }) => company.id === seller) ?? refuse(404, 'ID_NOT_FOUND');
}

/** The bank sends a new one, with a number of its own. */
export function renewCard(card: Card) {
  const lastDigits = (Number(card.cardNumber.slice(-4)) + 1) % 10_000;
  card.cardNumber = `${card.cardNumber.slice(0, -4)}${String(lastDigits).padStart(4, '0')}`;
  card.expirationDay = addMonths(card.expirationDay, monthsOfCard);
}
