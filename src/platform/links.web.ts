import type { Links } from './links.types';
import { simulatedPhone } from './simulatedPhone.web';

/** A browser opens the app by its address, so that address is the link. */
export const getOpeningLink: Links['getOpeningLink'] = async () => ({ url: location.href });

export const onLink: Links['onLink'] = (listener) => simulatedPhone.links.onOpened((url) => listener({ url }));
