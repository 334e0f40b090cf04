/*
 * Fills `MListEmptyCard` with a fixed error text, a frown and a button. It keeps no state: a press
 * only calls `onTryAgain`, and the parent has to load again and replace the card.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

/** Stands where something could not be loaded. */
export function FailedCard({ onTryAgain }: { onTryAgain: () => void }) {
  const { t } = useTranslation('common');
  return (
    <MListEmptyCard
      placeholderTitle={t('somethingWentWrong')}
      placeholderSubTitle={t('pleaseTryAgainLater')}
      iconName="frown"
      iconSize={80}
      isShowButton
      isPrimaryButton
      buttonLabel={t('tryAgain')}
      onPressButton={onTryAgain}
    />
  );
}
