import { chooseLanguage, getTranslate } from './translator';

it.each([
  { preferred: ['sv-SE'], language: 'sv-SE' },
  { preferred: ['es-MX'], language: 'es-419' },
  { preferred: ['en-GB', 'sv-SE'], language: 'en-US' },
  { preferred: ['fr-FR', 'da'], language: 'da-DK' },
  { preferred: ['fr-FR'], language: 'en-US' },
  { preferred: [], language: 'en-US' },
])('speaks $language to who prefers $preferred', ({ preferred, language }) => {
  expect(chooseLanguage(preferred)).toBe(language);
});

it('speaks of one as of one, where the language tells it from many', () => {
  const t = getTranslate('explorePage');
  expect(t('passwordExpirationNotice', { daysRemaining: 2 })).toContain('in 2 days.');
  expect(t('passwordExpirationNotice', { daysRemaining: 1 })).toContain('in 1 day.');
  expect(t('accessibility:errorMsgHint', { message: 1 })).toBe('Error massage 1');
});

it('fills in values as they are, and shows a key that has no text', () => {
  const t = getTranslate('errors');
  expect(t('MINIMUM_AGE_ERROR', { minimumAge: '<16>' })).toBe('The participant needs to be at least <16> years old');
  expect([t('NO_SUCH_CODE'), t('common:NO_SUCH_KEY'), t('NO_SUCH_CODE', 'Sorry')]).toEqual([
    'NO_SUCH_CODE',
    'NO_SUCH_KEY',
    'Sorry',
  ]);
});
