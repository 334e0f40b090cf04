import { useCurrentLanguage } from '@/foundation/util/translator';

/** Whether the app is shown in English. Some words have no translation, so other languages get a text without them. */
export const useIsEnglish = () => useCurrentLanguage()?.startsWith('en') ?? true;
