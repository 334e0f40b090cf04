import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';

/** Shown instead of a facility's texts if it has none. */
export function NoTexts() {
  const { t } = useTranslation();
  return (
    <MListEmptyCard
      placeholderTitle={t('groupActivity:noResultsFound')}
      placeholderSubTitle={t('groupActivity:noResultsSubText')}
      iconName="file-text"
    />
  );
}
