import { type Club, PASSWORD } from './club';

type CartItem = { path: string; body?: object };

const post = async (club: Club, path: string, body: object = {}, token = '') => {
  const response = await fetch(`${club.address}/vyronline/api/ver3${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`Status ${response.status} in response to ${path}`);
  return response.json();
};

/** Creates an order with these items for Anna at Apple Yard, without using the app. Returns the order's id. */
export const createCart = async (club: Club, ...items: CartItem[]): Promise<number> => {
  const { access_token: token } = await post(club, '/auth/login', { username: 'anna@otter.test', password: PASSWORD });
  const order = await post(club, '/orders', { businessUnit: 1, customer: 1001 }, token);
  for (const { path, body } of items) await post(club, `/orders/${order.id}/items/${path}`, body, token);
  return order.id;
};

/** Pays for an order without using the app, as if on another phone. Returns the ids of the order and the receipt. */
export const payOrder = async (club: Club, order: number) => {
  const returnUrl = `${club.address}/paymentresult`;
  const { url } = await post(club, '/services/generatelink/payment', { order, paymentMethod: 14, returnUrl });
  const resultPage = await fetch(url, { method: 'POST', body: new URLSearchParams({ press: 'Pay' }) });
  const { searchParams } = new URL(resultPage.url);
  return { orderID: searchParams.get('orderid') ?? '', receiptID: searchParams.get('receiptid') ?? '' };
};

/** Creates an order and pays for it without using the app, for tests of what comes after a purchase. */
export const buyItems = async (club: Club, ...items: CartItem[]) => payOrder(club, await createCart(club, ...items));
