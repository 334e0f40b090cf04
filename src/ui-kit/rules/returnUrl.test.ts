/*
 * Checks how the app reads the URL to which a payment page returns: first the parsing of the
 * query, then the comparison of pages, and finally the outcome that follows from the parsed
 * parameters.
 */
import { getPaymentOutcome, getURLParameters, isSamePage } from './returnUrl';

// A key runs up to the next `=` and may contain `&`, hence `flag&x`. A value ends at `&` or `#`,
// but parameters after a `#` still count. If a key is repeated, its last value wins.
it.each([
  { query: '?a=1&b=2', parameters: { a: '1', b: '2' } },
  { query: '?a=1&a=2', parameters: { a: '2' } },
  { query: '?a=', parameters: { a: '' } },
  { query: '?a==1', parameters: { a: '=1' } },
  { query: '?flag&x=1', parameters: { 'flag&x': '1' } },
  { query: '?a#b&c=1', parameters: { c: '1' } },
  { query: '?a=1#f&c=3', parameters: { a: '1', c: '3' } },
  { query: '?next=x?y=1', parameters: { next: 'x?y=1' } },
  { query: '?error=no%20money+left', parameters: { error: 'no%20money+left' } },
  { query: '', parameters: {} },
])('reads the parameters $parameters from the query "$query"', ({ query, parameters }) => {
  expect(getURLParameters(`https://club.example/paymentresult${query}`)).toEqual(parameters);
});

// A trailing slash and the query make no difference, but the origin and the path must match as a
// whole, so a longer host or path is another page. A string that can't be parsed becomes null,
// which never equals the valid return URL.
it.each([
  { url: 'https://club.example/paymentresult?receiptid=1', isReturn: true },
  { url: 'https://club.example/paymentresult/', isReturn: true },
  { url: 'https://pay.example/start?return=https://club.example/paymentresult', isReturn: false },
  { url: 'https://club.example/paymentresults', isReturn: false },
  { url: 'https://club.example.evil.example/paymentresult', isReturn: false },
  { url: 'about:blank', isReturn: false },
  { url: 'no address', isReturn: false },
])('isSamePage returns $isReturn for https://club.example/paymentresult and $url', ({ url, isReturn }) => {
  expect(isSamePage('https://club.example/paymentresult', url)).toBe(isReturn);
});

// Empty strings count as absent, but `cancelled: 'false'` is a non-empty string and therefore
// means FAILED. An order ignores `invoiceid`, so that row has no outcome.
it.each([
  { payableType: 'order', parameters: { orderid: '7', payLater: 'true' }, outcome: 'PAID' },
  { payableType: 'order', parameters: { invoiceid: '7' }, outcome: null },
  { payableType: 'invoice', parameters: { invoiceid: '7', cancelled: '', error: '' }, outcome: 'PAID' },
  { payableType: 'invoice', parameters: { invoiceid: '7', error: 'DECLINED' }, outcome: 'FAILED' },
  { payableType: 'order', parameters: { receiptid: '7', error: 'DECLINED' }, outcome: 'REFUSED' },
  { payableType: 'order', parameters: { orderid: '7', error: 'DECLINED', cancelled: 'false' }, outcome: 'FAILED' },
  { payableType: 'order', parameters: { orderid: '7', cancelled: 'true' }, outcome: 'FAILED' },
  { payableType: 'order', parameters: { error: 'DECLINED' }, outcome: 'FAILED' },
  { payableType: 'order', parameters: {}, outcome: null },
] as const)(
  'returns the outcome $outcome for the payment of an $payableType if the return URL has the parameters $parameters',
  ({ payableType, parameters, outcome }) => {
    expect(getPaymentOutcome(payableType, parameters)).toBe(outcome);
  },
);
