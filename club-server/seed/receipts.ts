import type { Day, Instant, Money } from '@/foundation/models/records';
import { sum } from '../core/sum';
import { atClubTime } from '../core/time';
import type { Facility, Receipt } from '../records';
import { composeReceipt } from '../rules/issueReceipt';
import { vatRates } from '../rules/vat';
import type { Calendar } from './calendar';
import { kronor } from './money';

type Payment = { paymentMethod: string; amount: Money; valueCard?: { id: number } };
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

/** Each of one thing. */
function receiptOf({ id, created, name, payments, ...sale }: Purchase, seller: Facility): Receipt {
  const paid = sum(payments.map(({ amount }) => amount.amount));
  const price = { amount: paid, currency: payments[0]?.amount.currency ?? 'SEK' };
  const items = [{ name, quantity: 1, price, paid, rate: vatRates.training }];
  return composeReceipt(id, created, seller, { ...sale, orders: [{ number: id - 7600 }], items, payments });
}

export function receipts({ today, day }: Calendar, facilities: Facility[]): Receipt[] {
  const year = Number(today.slice(0, 4));
  const newYear: Day = `${year}-01-01`;
  /** Early in January, too, these are receipts of this year. */
  const thisYear = (daysAgo: number, time: string) =>
    atClubTime(day(-daysAgo) > newYear ? day(-daysAgo) : newYear, time);

  const annas = { owner: 1001, facility: 1, name: 'Garden Yoga' };
  const purchases: Purchase[] = [
    { ...annas, id: 8001, created: thisYear(3, '00:03'), payments: [card(kronor(100))] },
    { ...annas, id: 8002, created: thisYear(9, '00:02'), payments: [valueCard(1, kronor(100))] },
    {
      ...annas,
      id: 8003,
      created: thisYear(16, '00:01'),
      payments: [valueCard(3, kronor(40)), card(kronor(60))],
    },
    { ...annas, id: 8004, created: atClubTime(`${year - 1}-11-20`, '10:00'), payments: [card(kronor(100))] },
    {
      id: 8011,
      owner: 1004,
      facility: 6,
      created: thisYear(2, '00:01'),
      name: 'Fjord Monthly',
      payments: [card(kronor(279, 'NOK'))],
      consents: ['DIRECT_DEBIT_NO'],
    },
  ];
  return purchases.flatMap((purchase) =>
    facilities.filter(({ id }) => id === purchase.facility).map((seller) => receiptOf(purchase, seller)),
  );
}
