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

const flatten = (table: PartialTexts): Record<string, string> =>
  Object.fromEntries(
    Object.entries(table).flatMap(([namespace, texts]) =>
      Object.entries(texts).map(([name, text]) => [`${namespace}:${name}`, text]),
    ),
  );
const english = flatten(enUS);

/** Screens tell the members of each group apart by their texts. */
const comparedKeys = [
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

/** The dialog that asks these adds the question mark. */
const questions = [
  'common:areYouWantToLogout',
  'groupActivityDetailsPage:cancelConfirmation',
  'groupActivityDetailsPage:dropOutConfirmation',
  'services:removeItemFromCartMsg',
];

/** Not every language has another word for one. */
const isForAll = (key: string) => !key.endsWith('_one');

/** Everything in braces as it stands, so that a translated, misspelt or spaced-out placeholder shows. */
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
)('the texts in %s', (tag, table) => {
  const texts = flatten(table);
  const { lacks, beyond } = coverage[tag] ?? { lacks: [], beyond: [] };

  it('cover exactly the keys that the language is to hold', () => {
    expect(
      Object.keys(english)
        .filter((key) => !(key in texts) && isForAll(key))
        .sort(),
    ).toEqual(lacks.filter(isForAll).sort());
    expect(
      Object.keys(texts)
        .filter((key) => !(key in english))
        .sort(),
    ).toEqual([...beyond].sort());
  });

  it('are never empty and carry the English placeholders', () => {
    const faults = Object.entries(texts).filter(
      ([key, text]) => !text.trim() || `${findPlaceholders(text)}` !== `${findPlaceholders(english[key])}`,
    );
    expect(faults).toEqual([]);
  });

  it('leave the question mark to the dialog that adds it', () => {
    expect(questions.filter((key) => texts[key]?.endsWith('?'))).toEqual([]);
  });

  it('differ wherever a screen compares them', () => {
    for (const keys of comparedKeys) {
      const shown = keys.map((key) => texts[key] ?? english[key]);
      expect(shown).toEqual([...new Set(shown)]);
    }
  });
});
