/*
 * Chooses the control that an OfferCard shows for an addition: a fixed label, a button or a
 * stepper. The choice depends on buttonType alone, while selected only sets the highlight, so the
 * caller has to keep the two consistent. No state is kept here, and presses go straight to the
 * caller's handlers.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MStepper } from '@/ui-kit/buttons/MStepper/MStepper';
import { MText } from '@/ui-kit/text/MText/MText';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';
import type { AdditionButtonType } from '../../rules/additions';
import { OfferCard, type OfferProps } from '../OfferCard/OfferCard';

type Props = OfferProps & {
  /** HTML, shown as plain text. */
  description?: string;
  priceLabel?: string;
  label?: string;
  selected: boolean;
  /**
   * Without it, the card has no control at all.
   */
  buttonType?: AdditionButtonType;
  /** The number between the stepper's two buttons. Without it, the stepper is hidden. */
  quantity?: string;
  /**
   * Serves both the ADD and the ADDED button, so the caller must know from its own state whether a
   * press adds or removes.
   */
  onPressSelect?: () => void;
  onPressMinus?: () => void;
  onPressPlus?: () => void;
};

/** A product that can be added to a membership. */
export function MAdditionCard({
  selected,
  buttonType,
  quantity,
  description,
  onPressSelect,
  onPressMinus,
  onPressPlus,
  ...offer
}: Props) {
  const { t } = useTranslation();
  // The title also stays in offer, which is spread into the card. The empty default only keeps
  // undefined out of the spoken texts.
  const { title = '' } = offer;
  // Each render creates all of these elements, but React only mounts the one that is passed to the
  // card.
  const controls = {
    REQUIRED: <FixedLabel text={t('subscription:required')} />,
    INCLUDED: <FixedLabel text={t('subscription:included')} />,
    ADDED: (
      <MButton
        buttonType="cta_1_contained"
        accessibilityHint={title}
        onPress={onPressSelect}
        title={t('subscription:added')}
      />
    ),
    ADD: (
      <MButton
        buttonType="cta_1_outlined"
        accessibilityHint={title}
        onPress={onPressSelect}
        title={t('subscription:add')}
      />
    ),
    STEPPER: quantity ? (
      <MStepper label={quantity} product={title} onPressMinus={onPressMinus} onPressPlus={onPressPlus} />
    ) : null,
  };
  return (
    <OfferCard
      {...offer}
      name="addition_card"
      spokenHint={t('accessibility:additionCardHint', { title })}
      description={getSimpleTextFormatWithRegex(description)}
      descriptionLines={3}
      isHighlighted={selected}
      control={buttonType && controls[buttonType]}
    />
  );
}

function FixedLabel({ text }: { text: string }) {
  const { primary } = useThemeColors();
  return <MText type="secondarySmBold" color={primary[100]} title={text} />;
}
