import type { Links } from './links.types';
import { simulatedPhone } from './simulatedPhone.web';

/** In a browser, the link that started the app is the URL of the page. */
export const getInitialLink: Links['getInitialLink'] = async () => ({ url: location.href });

export const onLink: Links['onLink'] = (listener) => simulatedPhone.links.onOpened((url) => listener({ url }));
