/*
 * Renders the success dialog in two languages with different item counts and checks which sentence
 * appears and whether the buttons' accessibility hints contain "enabled". The language comes from
 * a mocked useCurrentLanguage, while the translations themselves are real.
 */
import { screen } from '@testing-library/react-native';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { renderWithStore } from '@/ui-kit/util/renderWithStore';
import { MGroupActivityAddedSuccessModal } from './MGroupActivityAddedSuccessModal';

// Replaces only useCurrentLanguage. The rest of the module has to stay real, because the test
// compares translated sentences.
jest.mock('@/foundation/util/translator', () => ({
  ...jest.requireActual('@/foundation/util/translator'),
  useCurrentLanguage: jest.fn(),
}));

// The dialog has one text for English ("Your product …") and another for all other languages. Tests only load English
// translations, so the other text also appears in English: "Your booking …".
it.each([
  { language: 'en-US', itemCount: 1, sentence: /^Your product .* 1 product in your cart$/, buttonsSayEnabled: true },
  { language: 'en-US', itemCount: 0, sentence: /^Your product .* 0 products in your cart$/, buttonsSayEnabled: true },
  { language: 'es-419', itemCount: 1, sentence: /^Your booking .* 1 product in/, buttonsSayEnabled: false },
  { language: 'es-419', itemCount: 3, sentence: /^Your booking .* 3 products in/, buttonsSayEnabled: false },
])(
  'shows texts with untranslated English words only if the language is English ($language, $itemCount items)',
  ({ language, itemCount, sentence, ...expected }) => {
    // Must be set before rendering, since the dialog picks its sentence while it renders.
    jest.mocked(useCurrentLanguage).mockReturnValue(language);
    // One mock serves as all three callbacks, because no button is pressed here.
    const callback = jest.fn();
    renderWithStore(
      <MGroupActivityAddedSuccessModal
        openSuccessModal
        setOpenCardAddedSuccessModal={callback}
        bookMore={callback}
        goToCart={callback}
        itemCount={itemCount}
      />,
    );
    expect(screen.getByText(sentence)).toBeTruthy();
    // queryAll returns an empty list when nothing matches, where getAll would throw, so the same
    // line can also check that the hint is absent.
    expect(screen.queryAllByA11yHint(/enabled/).length > 0).toBe(expected.buttonsSayEnabled);
  },
);
