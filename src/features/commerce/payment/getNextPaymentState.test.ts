import { getNextPaymentState, type PaymentEvent, type PaymentState } from './getNextPaymentState';

const follow = (events: PaymentEvent[]) => events.reduce(getNextPaymentState, 'form' as PaymentState);

it.each<{ story: string; events: PaymentEvent[]; ends: PaymentState }>([
  { story: 'a payment', events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'ENDED'], ends: 'done' },
  { story: 'a second press', events: ['PRESSED', 'PRESSED'], ends: 'preparing' },
  {
    story: 'a return after the first',
    events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'PAGE_CLOSED'],
    ends: 'verifying',
  },
  { story: 'a payment that never was', events: ['PRESSED', 'LINK_CAME', 'SAID_PAID', 'STILL_OPEN'], ends: 'unsure' },
  {
    story: 'money after a cancelled page',
    events: ['PRESSED', 'LINK_CAME', 'PAGE_CLOSED', 'SAID_PAID'],
    ends: 'checking',
  },
  { story: 'a press while the order is read', events: ['PRESSED', 'STEP_FAILED', 'PRESSED'], ends: 'checking' },
  { story: 'a failed step', events: ['PRESSED', 'STEP_FAILED', 'STILL_OPEN'], ends: 'form' },
  { story: 'a failed step of a paid order', events: ['PRESSED', 'STEP_FAILED', 'ENDED'], ends: 'done' },
  {
    story: 'a press on an unread order',
    events: ['PRESSED', 'STEP_FAILED', 'READ_FAILED', 'PRESSED'],
    ends: 'checking',
  },
  { story: 'a link after stepping back', events: ['PRESSED', 'STEPPED_BACK', 'LINK_CAME'], ends: 'unsure' },
  { story: 'a link for a cart that has ended', events: ['PRESSED', 'CART_ENDED', 'LINK_CAME'], ends: 'checking' },
  {
    story: 'a cart that ends on its result page',
    events: ['PRESSED', 'LINK_CAME', 'ENDED', 'CART_ENDED'],
    ends: 'done',
  },
  { story: 'a second try', events: ['PRESSED', 'LINK_CAME', 'ENDED', 'CAME_BACK'], ends: 'checking' },
])('$story ends in $ends', ({ events, ends }) => {
  expect(follow(events)).toBe(ends);
});
