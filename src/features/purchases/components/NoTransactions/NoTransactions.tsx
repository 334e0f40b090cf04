/*
 * Fills the place of an empty transaction list with a translated title, an explanation and a file
 * icon.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '@/ui-kit/pages/MListEmptyCard/MListEmptyCard';

export function NoTransactions() {
  const { t } = useTranslation('transactions');
  return (
    <MListEmptyCard
      placeholderTitle={t('noResultFound').toUpperCase()}
      placeholderSubTitle={t('noResultFoundDescription')}
      iconName="file-text"
    />
  );
}
