import type { Article } from '../records';
import { kronor } from './money';
import { mainPictures } from './pictures';

const article = (id: number, name: string, price: number): Article => ({
  id,
  name,
  description: `<p>${name}</p>`,
  assets: mainPictures(name),
  price: kronor(price),
  kind: 'ARTICLE',
  categories: [],
});

export const articles = (): Article[] => [
  article(721, 'Member Card', 50),
  article(722, 'Locker Key', 0),
  article(723, 'Welcome Drink', 0),
  article(724, 'Water Bottle', 90),
  article(725, 'Warm Socks', 70),
  article(726, 'First-Day Tour', 0),
  article(791, 'No-show fee', 100),
];
