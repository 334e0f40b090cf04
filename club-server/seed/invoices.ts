/*
 * Turns a short table of ids, customers and states into full invoices for members 1001 and 1002.
 * The order of the rows matters, because a row's index sets its amount and, without `weeksAgo`,
 * also its age.
 */
import type { Invoice } from '@/foundation/models/records';
import type { Calendar } from './calendar';
import { toMoney } from './money';

const invoiceStates = [
  { id: 7001, customer: 1001, state: 'STATE_NOT_SENT' },
  { id: 7002, customer: 1001, state: 'STATE_SENT' },
  { id: 7003, customer: 1001, state: 'STATE_SENT_PENDING_RESPONSE' },
  { id: 7004, customer: 1001, state: 'STATE_DONE' },
  { id: 7005, customer: 1001, state: 'STATE_REMINDER' },
  { id: 7006, customer: 1001, state: 'STATE_REMINDER_SERVICE' },
  { id: 7007, customer: 1001, state: 'STATE_PENDING_SEND' },
  { id: 7011, customer: 1002, state: 'STATE_REMINDER' },
  { id: 7012, customer: 1002, state: 'STATE_DEBT_COLLECTION' },
  { id: 7013, customer: 1002, state: 'STATE_SENT', weeksAgo: 1 },
];

export const createInvoices = ({ timeOnDay }: Calendar): Invoice[] =>
  invoiceStates.map(({ weeksAgo, customer, ...invoice }, index) => {
    // Row 7005 has index 4, so it is created on day -31 and due on day -1. Row 7013 has index 9,
    // but `weeksAgo: 1` puts it on days -10 and 20.
    const weeks = weeksAgo ?? index;
    return {
      ...invoice,
      number: invoice.id,
      created: timeOnDay(-3 - 7 * weeks, '09:00'),
      dueDate: timeOnDay(27 - 7 * weeks, '09:00'),
      totalAmount: toMoney(299 + 10 * index),
      customer: { id: customer },
    };
  });
