import { readAppAddress } from './externalAppUrl';

it.each([
  { address: 'https://bank.example/pay?next=bank://', app: null },
  { address: 'about:srcdoc', app: null },
  { address: 'blob:https://bank.example/1', app: null },
  { address: 'data:text/html,Hi', app: null },
  { address: 'bankapp:///?token=1&redirect=null', app: 'bankapp:///?token=1&redirect=null' },
  { address: 'tel:+4612345', app: 'tel:+4612345' },
  {
    address: 'intent://sign/1?a=b#Intent;scheme=bankapp;package=example.bank;end',
    app: 'bankapp://sign/1?a=b',
  },
  {
    address: 'intent:///?token=1#Intent;action=android.intent.action.VIEW;scheme=bankapp;S.browser_fallback_url=x;end;',
    app: 'bankapp:///?token=1',
  },
  {
    address: 'intent://bank.example/pay#Intent;package=example.bank;scheme=https;end',
    app: 'https://bank.example/pay',
  },
])('opens $app for $address', ({ address, app }) => {
  expect(readAppAddress(address)).toBe(app);
});
