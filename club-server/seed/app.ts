import type { App } from '../records';
import { logo, mainPictures } from './pictures';
import { installationSettings } from './settings';

export const app = (): App[] => [
  {
    id: 20,
    code: '202020',
    appName: 'Merry Otter Club',
    themes: { light: { primaryColor: '#1e856c' }, dark: { primaryColor: '#1e856c' } },
    assets: [logo, ...mainPictures('welcome')],
    texts: {
      appSlogan: 'Move a little, smile a lot',
      loginGreeting: 'Good to see you',
      usernamePlaceholder: 'E-mail or member number',
    },
    currency: { code: 'SEK', displayText: 'kr', displayPosition: 'AFTER' },
    settings: { ...installationSettings },
  },
];
