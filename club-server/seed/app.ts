/*
 * Creates the single app record with its name, colours, texts, currency and pictures. The settings
 * are copied into a new object, so replacing one of them on the record leaves the shared
 * installationSettings alone.
 */
import type { App } from '../records';
import { getMainPictures, logo } from './pictures';
import { installationSettings } from './settings';

export const createApps = (): App[] => [
  {
    id: 20,
    code: '202020',
    appName: 'Merry Otter Club',
    themes: { light: { primaryColor: '#25a184' }, dark: { primaryColor: '#25a184' } },
    assets: [logo, ...getMainPictures('welcome')],
    texts: {
      appSlogan: 'Move a little, smile a lot',
      loginGreeting: 'Good to see you',
      usernamePlaceholder: 'E-mail or member number',
    },
    currency: { code: 'SEK', displayText: 'kr', displayPosition: 'AFTER' },
    settings: { ...installationSettings },
  },
];
