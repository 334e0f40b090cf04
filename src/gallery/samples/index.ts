import type { Samples } from '../types';

/** One file of samples a line, loaded when its page is opened. */
export const sampleFiles: Record<string, () => Promise<{ samples: Samples }>> = {
  agreements: () => import('./agreements'),
  avatars: () => import('./avatars'),
  blocks: () => import('./blocks'),
  buttons: () => import('./buttons'),
  calendar: () => import('./calendar'),
  cards: () => import('./cards'),
  choices: () => import('./choices'),
  consents: () => import('./consents'),
  covers: () => import('./covers'),
  dates: () => import('./dates'),
  dialogs: () => import('./dialogs'),
  drawers: () => import('./drawers'),
  facilities: () => import('./facilities'),
  fields: () => import('./fields'),
  filters: () => import('./filters'),
  headers: () => import('./headers'),
  images: () => import('./images'),
  labels: () => import('./labels'),
  lists: () => import('./lists'),
  passwords: () => import('./passwords'),
  texts: () => import('./texts'),
  toasts: () => import('./toasts'),
};
