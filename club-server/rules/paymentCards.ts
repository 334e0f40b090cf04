import type { Club } from '../core/club';
import { throwHttpError } from '../core/httpErrors';
import { addMonths } from '../core/time';
import type { PaymentCard } from '../records';
import { getMemberConsents } from './paymentConsents';

const cardValidityMonths = 36;

/** Returns the card that a member has registered with the company of a facility, or throws if there is none. */
export function getPaymentCard(club: Club, memberId: number, facilityId: number): PaymentCard {
  const companyId = club.records.facilities.get(facilityId).company.id;
  return (
    getMemberConsents(club, 'CARD', memberId).find(({ company }) => company.id === companyId) ??
    throwHttpError(404, 'ID_NOT_FOUND')
  );
}

/** Replaces the number and the expiration day, as if the member had registered a new card. */
export function renewCard(card: PaymentCard) {
  const lastDigits = (Number(card.cardNumber.slice(-4)) + 1) % 10_000;
  card.cardNumber = `${card.cardNumber.slice(0, -4)}${String(lastDigits).padStart(4, '0')}`;
  card.expirationDay = addMonths(card.expirationDay, cardValidityMonths);
}
