import { useCurrentLanguage } from '@/foundation/util/translator';

/** Whether the app is shown in English. A few texts contain English words that the app can't translate. In other
 * languages, these words must be left out. */
export const useIsEnglish = () => useCurrentLanguage()?.startsWith('en') ?? true;
