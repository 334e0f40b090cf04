import type { Samples } from '../types';

/** The sample files: one for each feature, and one for each folder of the UI kit that contains components. A file is
 * only loaded when its samples are shown. */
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
  receipts: () => import('./receipts'),
  pictures: () => import('./pictures'),
  purchases: () => import('./purchases'),
  'sign-up': () => import('./sign-up'),
  text: () => import('./text'),
};
