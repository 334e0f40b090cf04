/*
 * Checks every language's table against the English one and the exceptions in coverage.ts. Each
 * table is first flattened to full keys, the form that coverage.ts uses, and then goes through the
 * same four tests. English takes part too: comparing it with itself proves little, but its texts
 * must also be filled in, distinct and free of doubled question marks.
 */
import { coverage } from './coverage';
import { daDK } from './da-DK';
import { deDE } from './de-DE';
import { enUS } from './en-US';
import { es419 } from './es-419';
import { hrHR } from './hr-HR';
import { nbNO } from './nb-NO';
import { svSE } from './sv-SE';
import type { PartialTexts } from './tables';
import { thTH } from './th-TH';

/**
 * Turns `{ common: { cancel: 'Stop' } }` into `{ 'common:cancel': 'Stop' }`. The prefix keeps
 * equal names in different namespaces from overwriting each other.
 */
const flatten = (table: PartialTexts): Record<string, string> =>
  Object.fromEntries(
    Object.entries(table).flatMap(([namespace, texts]) =>
      Object.entries(texts).map(([name, text]) => [`${namespace}:${name}`, text]),
    ),
  );
const english = flatten(enUS);

/** Groups of options that a screen can tell apart only by their texts. */
const keysOfDistinctTexts = [
  ['subscription:selectCustomerType', 'subscription:selectSubscriptionCategory', 'subscription:selectPaymentPlan'],
  Object.keys(enUS.paymentMethod).map((type) => `paymentMethod:${type}`),
  [
    'groupActivity:all',
    'groupActivity:select',
    'services:morning',
    'services:lunch',
    'services:afternoon',
    'services:evening',
  ],
];

/** Questions whose dialog adds the question mark. */
const dialogQuestions = [
  'common:areYouWantToLogout',
  'groupActivityDetailsPage:cancelConfirmation',
  'groupActivityDetailsPage:dropOutConfirmation',
  'services:removeItemFromCartMsg',
];

/** A language may leave out the singular form of a text (`…_one`). */
const isRequiredInAllLanguages = (key: string) => !key.endsWith('_one');

/** Returns everything in braces, so that a translated or misspelt placeholder is found, too. */
const findPlaceholders = (text = '') => [...new Set(text.match(/\{+[^{}]*\}+/g))].sort();

describe.each(
  Object.entries({
    'en-US': enUS,
    'da-DK': daDK,
    'de-DE': deDE,
    'nb-NO': nbNO,
    'sv-SE': svSE,
    'hr-HR': hrHR,
    'th-TH': thTH,
    'es-419': es419,
  }),
)('the texts in %s', (language, table) => {
  const texts = flatten(table);
  // English has no entry in `coverage`, so it gets empty lists.
  const { missingKeys, extraKeys } = coverage[language] ?? { missingKeys: [], extraKeys: [] };

  it('have the same keys as the English texts, apart from the exceptions in coverage.ts', () => {
    // Singular forms are dropped from both sides, because `allKeysExcept` may list them. Both are
    // sorted, since `toEqual` compares arrays in order.
    expect(
      Object.keys(english)
        .filter((key) => !(key in texts) && isRequiredInAllLanguages(key))
        .sort(),
    ).toEqual(missingKeys.filter(isRequiredInAllLanguages).sort());
    // Singular forms aren't exempt here: one that English lacks must be listed in `extraKeys`.
    expect(
      Object.keys(texts)
        .filter((key) => !(key in english))
        .sort(),
    ).toEqual([...extraKeys].sort());
  });

  it('are not empty, and have the same placeholders as the English texts', () => {
    // Order and repetition don't matter: "{{b}} {{a}} {{b}}" matches "{{a}} {{b}}". An extra key
    // has no English text to compare with, so its text may not contain placeholders.
    const faultyTexts = Object.entries(texts).filter(
      ([key, text]) => !text.trim() || `${findPlaceholders(text)}` !== `${findPlaceholders(english[key])}`,
    );
    expect(faultyTexts).toEqual([]);
  });

  it('have no question mark where the dialog adds one', () => {
    // A missing text gives undefined and passes, as the English text is checked in its own run.
    expect(dialogQuestions.filter((key) => texts[key]?.endsWith('?'))).toEqual([]);
  });

  it('are different for options that can only be told apart by their texts', () => {
    for (const keys of keysOfDistinctTexts) {
      // Falls back to English as the app does, so a translated option that equals an untranslated
      // one is found, too.
      const shown = keys.map((key) => texts[key] ?? english[key]);
      // The set drops repetitions: A, B, A becomes A, B, and the comparison fails.
      expect(shown).toEqual([...new Set(shown)]);
    }
  });
});
