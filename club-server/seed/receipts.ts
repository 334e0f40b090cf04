/*
 * Creates receipts for the purchases of members 1001 and 1004. Each purchase states only its
 * payments, from which `createSingleItemReceipt` derives the price before it hands everything to
 * `createReceipt`. Most of the care goes into the dates, which have to give the same picture on
 * every day of the year.
 */
import type { Day, Instant, Money } from '@/foundation/models/records';
import { sum } from '../core/sum';
import { atClubTime } from '../core/time';
import type { Facility, Receipt } from '../records';
import { createReceipt } from '../rules/issueReceipt';
import { vatRates } from '../rules/vat';
import type { Calendar } from './calendar';
import { toMoney } from './money';

type Payment = { paymentMethod: string; amount: Money; valueCard?: { id: number } };
/**
 * Has no total of its own, because the total is the sum of the payments.
 */
type Purchase = {
  id: number;
  owner: number;
  facility: number;
  created: Instant;
  name: string;
  payments: Payment[];
  consents?: string[];
};

const card = (amount: Money): Payment => ({ paymentMethod: 'Credit card', amount });
const valueCard = (id: number, amount: Money): Payment => ({ paymentMethod: 'Value card', amount, valueCard: { id } });

function createSingleItemReceipt({ id, created, name, payments, ...sale }: Purchase, seller: Facility): Receipt {
  // Receipt 8003 is paid with 4000 from a value card and 6000 by credit card, which makes 10000
  // hundredths.
  const paidAmount = sum(payments.map(({ amount }) => amount.amount));
  // The first payment decides the currency, so all payments of a purchase must use the same one.
  const price = { amount: paidAmount, currency: payments[0]?.amount.currency ?? 'SEK' };
  const items = [{ name, quantity: 1, price, paidAmount, vatRate: vatRates.training }];
  return createReceipt(id, created, seller, { ...sale, orders: [{ number: id - 7600 }], items, payments });
}

export function createReceipts({ today, inDays }: Calendar, facilities: Facility[]): Receipt[] {
  const year = Number(today.slice(0, 4));
  const newYear: Day = `${year}-01-01`;
  /** Returns a time some days ago or, early in January, on New Year's Day, so that the receipt is from this year. */
  const timeThisYear = (daysAgo: number, time: string) =>
    atClubTime(inDays(-daysAgo) > newYear ? inDays(-daysAgo) : newYear, time);

  const annasPurchase = { owner: 1001, facility: 1, name: 'Garden Yoga' };
  // Early in January several receipts can land on New Year's Day. The times 00:03, 00:02 and 00:01
  // then still keep 8001 the latest and 8003 the earliest. Receipt 8004 is from last year on
  // purpose of its fixed date, whatever today is.
  const purchases: Purchase[] = [
    { ...annasPurchase, id: 8001, created: timeThisYear(3, '00:03'), payments: [card(toMoney(100))] },
    { ...annasPurchase, id: 8002, created: timeThisYear(9, '00:02'), payments: [valueCard(1, toMoney(100))] },
    {
      ...annasPurchase,
      id: 8003,
      created: timeThisYear(16, '00:01'),
      payments: [valueCard(3, toMoney(40)), card(toMoney(60))],
    },
    { ...annasPurchase, id: 8004, created: atClubTime(`${year - 1}-11-20`, '10:00'), payments: [card(toMoney(100))] },
    {
      id: 8011,
      owner: 1004,
      facility: 6,
      created: timeThisYear(2, '00:01'),
      name: 'Fjord Monthly',
      payments: [card(toMoney(279, 'NOK'))],
      consents: ['DIRECT_DEBIT_NO'],
    },
  ];
  // A purchase gives no receipt if its facility is not in `facilities`.
  return purchases.flatMap((purchase) =>
    facilities.filter(({ id }) => id === purchase.facility).map((seller) => createSingleItemReceipt(purchase, seller)),
  );
}
