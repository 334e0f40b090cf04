import { useSyncExternalStore } from 'react';
import { declareLanguage, getPreferredLanguages } from '@/platform/languages';
import { enUS } from '@/translations/en-US';
import type { NameIn, Namespace, PartialTexts, TranslationKey } from '@/translations/tables';
import { logProblem } from './log';

type Values = Record<string, string | number>;
type Table = Record<string, Record<string, string> | undefined>;
/** The text of a key, with its values filled in. `Name` is what a key may be called without its namespace. */
export interface Translate<Name extends string = never> {
  (key: TranslationKey | Name, values?: Values): string;
  /** The server may know errors that have no text. One that the app itself names has a text. */
  <Code extends string>(key: `errors:${Code}` & (string extends Code ? unknown : never), values?: Values): string;
  /** What may have a text, and the text to show where it has none. */
  (key: string, textWithoutKey: string): string;
}

const fallbackTable: Table = enUS;

/** In the order in which a device's language is matched. Only the table in force is ever evaluated. */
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
const tags = Object.keys(translationResources);
const defaultTag = 'en-US';

/** A full match of a tag wins over its first part; the user's first language that matches at all decides. */
export const chooseLanguage = (preferred: string[]) => {
  for (const language of preferred) {
    const [prefix = ''] = language.split('-');
    const tag =
      tags.find((candidate) => candidate === language) ?? tags.find((candidate) => candidate.startsWith(`${prefix}-`));
    if (tag) return tag;
  }
  return defaultTag;
};

let table: Table = fallbackTable;
let language: string | null = null;
const translators = new Map<string, Translate<string>>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** A key may end in a code from outside, which must find nothing but a text. */
const findText = (texts: Record<string, string> | undefined, name: string) =>
  texts && Object.hasOwn(texts, name) ? texts[name] : undefined;

/** "1 days" is no language: where a number is one, a text may have another version. */
const SINGLE = '_one';
const hasSingle = (values?: Values | string) =>
  typeof values === 'object' && Object.values(values).some((value) => String(value) === '1');

/** `known` are values that whoever asks for a text does not have, such as an error of the server's. */
export const createTranslate =
  (boundNamespace: string, known?: Values): Translate<string> =>
  (key: string, valuesOrDefault?: Values | string) => {
    const colon = key.indexOf(':');
    const namespace = colon < 0 ? boundNamespace : key.slice(0, colon);
    const name = key.slice(colon + 1);
    const names = hasSingle(valuesOrDefault) ? [name + SINGLE, name] : [name];
    const text = [table, fallbackTable]
      .flatMap((texts) => names.map((candidate) => findText(texts[namespace], candidate)))
      .find((found) => found !== undefined);
    if (typeof valuesOrDefault === 'string') return text ?? valuesOrDefault;
    return (
      text?.replace(/\{\{(\w+)\}\}/g, (_, value) => String(valuesOrDefault?.[value] ?? known?.[value] ?? '')) ?? name
    );
  };

/** One function per namespace and language, so that effects and memos can depend on it. */
export const getTranslate = <Bound extends Namespace = never>(
  boundNamespace: Bound | '' = '',
): Translate<NameIn<Bound>> => {
  const known = translators.get(boundNamespace);
  if (known) return known;
  const translate = createTranslate(boundNamespace);
  translators.set(boundNamespace, translate);
  return translate;
};

/** Follows the device's languages: at start, and whenever they change. */
export const applyDeviceLanguage = async () => {
  const wanted = chooseLanguage(getPreferredLanguages());
  if (wanted === language) return;
  try {
    table = ((await translationResources[wanted]?.()) ?? {}) as Table;
    language = wanted;
  } catch (error) {
    logProblem('The texts could not be loaded:', error);
    table = fallbackTable;
    language = defaultTag;
  }
  declareLanguage(language);
  translators.clear();
  for (const listener of listeners) listener();
};

/** The language in force, or null while its texts are being loaded. */
export const useCurrentLanguage = () => useSyncExternalStore(subscribe, () => language);

/** The translate function of the moment; a caller draws again when the language changes. */
export const useTranslation = <Bound extends Namespace = never>(namespace?: Bound) => {
  return { t: useSyncExternalStore(subscribe, () => getTranslate(namespace)) };
};
