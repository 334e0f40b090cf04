import type { Samples } from '../types';

/** The rooms of the kit and of the features, each a file of samples that is loaded when it is wanted. */
export const sampleFiles: Record<string, () => Promise<{ samples: Samples }>> = {
  accounts: () => import('./accounts'),
  agreements: () => import('./agreements'),
  buttons: () => import('./buttons'),
  cards: () => import('./cards'),
  charts: () => import('./charts'),
  choices: () => import('./choices'),
  classes: () => import('./classes'),
  commerce: () => import('./commerce'),
  dates: () => import('./dates'),
  dialogs: () => import('./dialogs'),
  'events-services': () => import('./events-services'),
  explore: () => import('./explore'),
  fields: () => import('./fields'),
  pages: () => import('./pages'),
  papers: () => import('./receipts'),
  pictures: () => import('./pictures'),
  purchases: () => import('./purchases'),
  'sign-up': () => import('./sign-up'),
  text: () => import('./text'),
};
