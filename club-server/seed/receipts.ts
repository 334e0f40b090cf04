import type { Day, Instant, Money } from '@/foundation/models/records';
import { atClubTime } from '../core/time';
import type { Facility, Receipt } from '../records';
import { sellerDetails } from '../rules/sellerDetails';
import { vatIn, vatRates } from '../rules/vat';
import type { Calendar } from './calendar';
import { kronor } from './money';

type Payment = { paymentMethod: string; amount: Money; valueCard?: { id: number } };
type Sale = {
  id: number;
  owner: number;
  facility: number;
  created: Instant;
  product: string;
  payments: Payment[];
  required?: string[];
};

const card = (amount: Money): Payment => ({ paymentMethod: 'Credit card', amount });
const valueCard = (id: number, amount: Money): Payment => ({ paymentMethod: 'Value card', amount, valueCard: { id } });

export function receipts({ today, day }: Calendar, facilities: Facility[]): Receipt[] {
  const year = Number(today.slice(0, 4));
  const newYear: Day = `${year}-01-01`;
  /** Early in January, too, these are receipts of this year. */
  const thisYear = (daysAgo: number, time: string) =>
    atClubTime(day(-daysAgo) > newYear ? day(-daysAgo) : newYear, time);

  const annas = { owner: 1001, facility: 1, product: 'Garden Yoga' };
  const sales: Sale[] = [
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
      product: 'Fjord Monthly',
      payments: [card(kronor(279, 'NOK'))],
      required: ['DIRECT_DEBIT_NO'],
    },
  ];

  return sales.flatMap(({ id, owner, facility, created, product, payments, required = [] }) =>
    facilities
      .filter((place) => place.id === facility)
      .map((place) => {
        const amount = {
          amount: payments.reduce((sum, payment) => sum + payment.amount.amount, 0),
          currency: payments[0]?.amount.currency ?? 'SEK',
        };
        return {
          id,
          owner,
          number: id,
          created,
          orders: [{ number: id - 7600 }],
          paymentMethod: payments.map(({ paymentMethod }) => paymentMethod).join(', '),
          amount,
          vatSums: [vatIn(amount, vatRates.training)],
          payments: payments.map((payment, index) => ({ id: id * 10 + index, ...payment })),
          items: [{ id: id * 10, product: { name: product }, quantity: 1, price: amount }],
          sellerDetails: sellerDetails(place),
          debitConsents: { required },
        };
      }),
  );
}
