import { useCurrentLanguage } from '@/foundation/util/translator';

/** Some sentences leave a word to us that no table holds: in English we know it, elsewhere another text must do. */
export const useIsEnglish = () => useCurrentLanguage()?.startsWith('en') ?? true;
