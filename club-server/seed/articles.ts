/*
 * Creates the articles that are sold or given away beside classes and subscriptions. The helper
 * below gives each one the same kind and an empty list of categories, and looks up its pictures by
 * name.
 */
import type { Article } from '../records';
import { toMoney } from './money';
import { getMainPictures } from './pictures';

const article = (id: number, name: string, price: number, description: string): Article => ({
  id,
  name,
  description: `<p>${description}</p>`,
  assets: getMainPictures(name),
  price: toMoney(price),
  kind: 'ARTICLE',
  categories: [],
});

/**
 * Other records refer to these ids. The facilities, for example, name 791 as their
 * releaseSuspensionProduct.
 */
export const createArticles = (): Article[] => [
  article(721, 'Member Card', 50, 'Opens the gate, even when your phone has fallen asleep.'),
  article(722, 'Locker Key', 0, 'A small door of your own, for shoes, coats and secrets.'),
  article(723, 'Welcome Drink', 0, 'The first one is on us, as soon as you have earned it.'),
  article(724, 'Water Bottle', 90, 'Holds half a litre, and an otter who reminds you to drink it.'),
  article(725, 'Warm Socks', 70, 'For feet that would like to go to bed already.'),
  article(726, 'First-Day Tour', 0, 'Where the towels are, and which treadmill squeaks.'),
  article(791, 'No-show fee', 100, 'For the places that somebody else would have liked to have.'),
];
