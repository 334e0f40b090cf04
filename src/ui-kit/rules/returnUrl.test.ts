import { getPaymentOutcome, getURLParameters, isReturnTo } from './returnUrl';

it.each([
  { tail: '?a=1&b=2', parameters: { a: '1', b: '2' } },
  { tail: '?a=1&a=2', parameters: { a: '2' } },
  { tail: '?a=', parameters: { a: '' } },
  { tail: '?a==1', parameters: { a: '=1' } },
  { tail: '?flag&x=1', parameters: { 'flag&x': '1' } },
  { tail: '?a#b&c=1', parameters: { c: '1' } },
  { tail: '?a=1#f&c=3', parameters: { a: '1', c: '3' } },
  { tail: '?next=x?y=1', parameters: { next: 'x?y=1' } },
  { tail: '?error=no%20money+left', parameters: { error: 'no%20money+left' } },
  { tail: '', parameters: {} },
])('reads $tail', ({ tail, parameters }) => {
  expect(getURLParameters(`https://club.example/paymentresult${tail}`)).toEqual(parameters);
});

it.each([
  { address: 'https://club.example/paymentresult?receiptid=1', isReturn: true },
  { address: 'https://club.example/paymentresult/', isReturn: true },
  { address: 'https://pay.example/start?return=https://club.example/paymentresult', isReturn: false },
  { address: 'https://club.example/paymentresults', isReturn: false },
  { address: 'https://club.example.evil.example/paymentresult', isReturn: false },
  { address: 'about:blank', isReturn: false },
  { address: 'no address', isReturn: false },
])('takes $address for a return: $isReturn', ({ address, isReturn }) => {
  expect(isReturnTo('https://club.example/paymentresult', address)).toBe(isReturn);
});

it.each([
  { paid: 'order', parameters: { orderid: '7', payLater: 'true' }, outcome: 'PAID' },
  { paid: 'order', parameters: { invoiceid: '7' }, outcome: null },
  { paid: 'invoice', parameters: { invoiceid: '7', cancelled: '', error: '' }, outcome: 'PAID' },
  { paid: 'invoice', parameters: { invoiceid: '7', error: 'DECLINED' }, outcome: 'FAILED' },
  { paid: 'order', parameters: { receiptid: '7', error: 'DECLINED' }, outcome: 'REFUSED' },
  { paid: 'order', parameters: { orderid: '7', error: 'DECLINED', cancelled: 'false' }, outcome: 'FAILED' },
  { paid: 'order', parameters: { orderid: '7', cancelled: 'true' }, outcome: 'FAILED' },
  { paid: 'order', parameters: { error: 'DECLINED' }, outcome: 'FAILED' },
  { paid: 'order', parameters: {}, outcome: null },
] as const)('$parameters of an $paid means $outcome', ({ paid, parameters, outcome }) => {
  expect(getPaymentOutcome(paid, parameters)).toBe(outcome);
});
