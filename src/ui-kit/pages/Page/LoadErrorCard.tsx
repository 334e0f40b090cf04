import { useTranslation } from '@/foundation/util/translator';
import { MListEmptyCard } from '../MListEmptyCard/MListEmptyCard';

type Props = {
  onTryAgain: () => void;
  /** Replaces the button's default text, "Try again". */
  buttonLabel?: string;
};

/** Shown instead of content that failed to load, with a button to try again. */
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
