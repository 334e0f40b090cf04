import { type Club, PASSWORD } from './club';

type Item = { path: string; body?: object };

const ask = async (club: Club, path: string, body: object = {}, token = '') => {
  const answer = await fetch(`${club.address}/vyronline/api/ver3${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`The club answered ${answer.status} to ${path}`);
  return answer.json();
};

/** Anna chooses something at Apple Yard without the app. Gives the number of her order. */
export const fillOrder = async (club: Club, ...items: Item[]): Promise<number> => {
  const { access_token: token } = await ask(club, '/auth/login', { username: 'anna@otter.test', password: PASSWORD });
  const order = await ask(club, '/orders', { businessUnit: 1, customer: 1001 }, token);
  for (const { path, body } of items) await ask(club, `/orders/${order.id}/items/${path}`, body, token);
  return order.id;
};

/** As on another phone, or on a page that never reported back. */
export const payOrder = async (club: Club, order: number) => {
  const returnUrl = `${club.address}/paymentresult`;
  const { url } = await ask(club, '/services/generatelink/payment', { order, paymentMethod: 14, returnUrl });
  const page = await fetch(url, { method: 'POST', body: new URLSearchParams({ press: 'Pay' }) });
  const { searchParams } = new URL(page.url);
  return { orderID: searchParams.get('orderid') ?? '', receiptID: searchParams.get('receiptid') ?? '' };
};

/** For journeys that begin with what was bought. */
export const buy = async (club: Club, ...items: Item[]) => payOrder(club, await fillOrder(club, ...items));
