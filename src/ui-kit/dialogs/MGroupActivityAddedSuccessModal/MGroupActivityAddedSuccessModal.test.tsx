import { screen } from '@testing-library/react-native';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { renderPiece } from '@/ui-kit/util/renderWithStore';
import { MGroupActivityAddedSuccessModal } from './MGroupActivityAddedSuccessModal';

jest.mock('@/foundation/util/translator', () => ({
  ...jest.requireActual('@/foundation/util/translator'),
  useCurrentLanguage: jest.fn(),
}));

// Only the English table is loaded here, so that the sentence shows which text another language would take.
it.each([
  { language: 'en-US', itemCount: 1, sentence: /^Your product .* 1 product in your cart$/, buttonsSayEnabled: true },
  { language: 'en-US', itemCount: 0, sentence: /^Your product .* 0 products in your cart$/, buttonsSayEnabled: true },
  { language: 'es-419', itemCount: 1, sentence: /^Your booking .* 1 product in/, buttonsSayEnabled: false },
  { language: 'es-419', itemCount: 3, sentence: /^Your booking .* 3 products in/, buttonsSayEnabled: false },
])('puts no English word of ours into $language for $itemCount', ({ language, itemCount, sentence, ...expected }) => {
  jest.mocked(useCurrentLanguage).mockReturnValue(language);
  const press = jest.fn();
  renderPiece(
    <MGroupActivityAddedSuccessModal
      openSuccessModal
      setOpenCardAddedSuccessModal={press}
      bookMore={press}
      goToCart={press}
      itemCount={itemCount}
    />,
  );
  expect(screen.getByText(sentence)).toBeTruthy();
  expect(screen.queryAllByA11yHint(/enabled/).length > 0).toBe(expected.buttonsSayEnabled);
});
