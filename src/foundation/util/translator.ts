import { useSyncExternalStore } from 'react';
import { getPreferredLanguages, setDocumentLanguage } from '@/platform/languages';
import { enUS } from '@/translations/en-US';
import type { NameIn, Namespace, PartialTexts, TranslationKey } from '@/translations/tables';
import { logProblem } from './log';

type Values = Record<string, string | number>;
type Table = Record<string, Record<string, string> | undefined>;
/** Returns the text for a key such as "common:save", and fills in the values. The keys in `Name` need no namespace. */
export interface Translate<Name extends string = never> {
  (key: TranslationKey | Name, values?: Values): string;
  /** Accepts any error code that comes from the server, even one without a translation. A code that is written in the
   * app must have a translation. */
  <Code extends string>(key: `errors:${Code}` & (string extends Code ? unknown : never), values?: Values): string;
  /** Returns `fallbackText` if there is no translation for the key. */
  (key: string, fallbackText: string): string;
}

const fallbackTable: Table = enUS;

/** The texts of each language. Only the languages that are used are loaded. */
const translationResources: Record<string, () => Promise<PartialTexts>> = {
  'en-US': async () => enUS,
  'da-DK': async () => (await import('@/translations/da-DK')).daDK,
  'de-DE': async () => (await import('@/translations/de-DE')).deDE,
  'nb-NO': async () => (await import('@/translations/nb-NO')).nbNO,
  'sv-SE': async () => (await import('@/translations/sv-SE')).svSE,
  'hr-HR': async () => (await import('@/translations/hr-HR')).hrHR,
  'th-TH': async () => (await import('@/translations/th-TH')).thTH,
  'es-419': async () => (await import('@/translations/es-419')).es419,
};
const supportedLanguages = Object.keys(translationResources);
const defaultLanguage = 'en-US';

/** Returns the first preferred language that the app supports, in the same regional form ("sv-SE") or in another one.
 * Falls back to English. */
export const chooseLanguage = (preferredLanguages: string[]) => {
  for (const language of preferredLanguages) {
    const [prefix = ''] = language.split('-');
    const supportedLanguage =
      supportedLanguages.find((candidate) => candidate === language) ??
      supportedLanguages.find((candidate) => candidate.startsWith(`${prefix}-`));
    if (supportedLanguage) return supportedLanguage;
  }
  return defaultLanguage;
};

let currentTable: Table = fallbackTable;
let currentLanguage: string | null = null;
const translators = new Map<string, Translate<string>>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Finds a translation. Uses `hasOwn` because a key may contain an error code from the server, which could be the name
 * of a built-in property such as "constructor". */
const findText = (texts: Record<string, string> | undefined, name: string) =>
  texts && Object.hasOwn(texts, name) ? texts[name] : undefined;

/** The keys of singular forms end like this. They are used when one of the values is 1: "1 day", not "1 days". */
const SINGULAR_SUFFIX = '_one';
const hasValueOne = (values?: Values | string) =>
  typeof values === 'object' && Object.values(values).some((value) => String(value) === '1');

/** Creates a translate function. `defaultNamespace` is for keys without a namespace. `defaultValues` fill the
 * placeholders for which a call passes no value. */
export const createTranslate =
  (defaultNamespace: string, defaultValues?: Values): Translate<string> =>
  (key: string, valuesOrFallbackText?: Values | string) => {
    const colon = key.indexOf(':');
    const namespace = colon < 0 ? defaultNamespace : key.slice(0, colon);
    const name = key.slice(colon + 1);
    const isSingular = hasValueOne(valuesOrFallbackText);
    const findIn = (table: Table) => {
      const singularText = isSingular ? findText(table[namespace], name + SINGULAR_SUFFIX) : undefined;
      return singularText ?? findText(table[namespace], name);
    };
    const text = findIn(currentTable) ?? findIn(fallbackTable);
    if (typeof valuesOrFallbackText === 'string') return text ?? valuesOrFallbackText;
    if (text === undefined) return name;
    return text.replace(/\{\{(\w+)\}\}/g, (_, placeholder) =>
      String(valuesOrFallbackText?.[placeholder] ?? defaultValues?.[placeholder] ?? ''),
    );
  };

/** Returns the translate function for a namespace. It stays the same until the language changes, so that effects and
 * memos can depend on it. */
export const getTranslate = <Bound extends Namespace = never>(
  defaultNamespace: Bound | '' = '',
): Translate<NameIn<Bound>> => {
  const cachedTranslate = translators.get(defaultNamespace);
  if (cachedTranslate) return cachedTranslate;
  const translate = createTranslate(defaultNamespace);
  translators.set(defaultNamespace, translate);
  return translate;
};

/** Loads the texts for the phone's preferred language, at startup and whenever the preference changes. */
export const applyDeviceLanguage = async () => {
  const newLanguage = chooseLanguage(getPreferredLanguages());
  if (newLanguage === currentLanguage) return;
  try {
    currentTable = ((await translationResources[newLanguage]?.()) ?? {}) as Table;
    currentLanguage = newLanguage;
  } catch (error) {
    logProblem('The texts could not be loaded:', error);
    currentTable = fallbackTable;
    currentLanguage = defaultLanguage;
  }
  setDocumentLanguage(currentLanguage);
  translators.clear(); // components re-render because `getTranslate` returns a new function
  for (const listener of listeners) listener();
};

/** Returns the current language, or null until the first texts have loaded. */
export const useCurrentLanguage = () => useSyncExternalStore(subscribe, () => currentLanguage);

/** Returns the translate function, and re-renders the component when the language changes. */
export const useTranslation = <Bound extends Namespace = never>(namespace?: Bound) => {
  return { t: useSyncExternalStore(subscribe, () => getTranslate(namespace)) };
};
