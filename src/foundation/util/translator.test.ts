/*
 * Checks how a language is chosen and how texts are looked up and filled in. The tests don't load
 * a language, so the lookups use the English table that the translator starts with.
 */
import { chooseLanguage, getTranslate } from './translator';

// "es-MX" has no exact match, so its prefix "es-" finds "es-419". "fr-FR" matches nothing, and the
// search goes on with "da".
it.each([
  { preferred: ['sv-SE'], language: 'sv-SE' },
  { preferred: ['es-MX'], language: 'es-419' },
  { preferred: ['en-GB', 'sv-SE'], language: 'en-US' },
  { preferred: ['fr-FR', 'da'], language: 'da-DK' },
  { preferred: ['fr-FR'], language: 'en-US' },
  { preferred: [], language: 'en-US' },
])('chooses $language for a member who prefers $preferred', ({ preferred, language }) => {
  expect(chooseLanguage(preferred)).toBe(language);
});

it('uses the singular form of a text when a value is 1', () => {
  const t = getTranslate('explorePage');
  expect(t('passwordExpirationNotice', { daysRemaining: 2 })).toContain('in 2 days.');
  expect(t('passwordExpirationNotice', { daysRemaining: 1 })).toContain('in 1 day.');
  expect(t('accessibility:errorMsgHint', { message: 1 })).toBe('Error massage 1');
});

it('fills in values without escaping them', () => {
  const t = getTranslate('errors');
  expect(t('MINIMUM_AGE_ERROR', { minimumAge: '<16>' })).toBe('The participant needs to be at least <16> years old');
});

it('returns the default text for a key without a text, or the key itself if there is no default', () => {
  const t = getTranslate('errors');
  // Typed as `string` on purpose: with a literal type, the compiler would reject the key, as the
  // last lines show.
  const newCode: string = 'NO_SUCH_CODE';
  expect([t(`errors:${newCode}`), t(newCode, 'Sorry')]).toEqual(['NO_SUCH_CODE', 'Sorry']);
  // @ts-expect-error This key has no text
  expect(t('common:NO_SUCH_KEY')).toBe('NO_SUCH_KEY');
  // @ts-expect-error An error code that is written in the app must have a text
  t('errors:NO_SUCH_CODE');
});
