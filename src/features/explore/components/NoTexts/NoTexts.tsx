import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';

/** Where a facility has written nothing. */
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
