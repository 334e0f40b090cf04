/*
 * Shows the general error text with a button whose label the caller can choose, and leaves the new
 * attempt to `onTryAgain`.
 */
import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

type Props = { onTryAgain: () => void; buttonLabel?: string };

/**
 * Only a missing `buttonLabel` falls back to the translated default. An empty string is kept.
 */
export function LoadErrorCard({ onTryAgain, buttonLabel }: Props) {
  const { t } = useTranslation('common');
  return (
    <MListEmptyCard
      placeholderTitle={t('somethingWentWrong')}
      placeholderSubTitle={t('pleaseTryAgainLater')}
      iconName="frown"
      iconSize={80}
      isShowButton
      isPrimaryButton
      buttonLabel={buttonLabel ?? t('tryAgain')}
      onPressButton={onTryAgain}
    />
  );
}
