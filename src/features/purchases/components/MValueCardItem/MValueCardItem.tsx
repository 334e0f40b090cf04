import { useTranslation } from '@/foundation/util/translator';
import { getDisabledProps } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ValueCardRow, type ValueCardRowProps } from '../ValueCardRow/ValueCardRow';

type Props = ValueCardRowProps & {
  /** True if the card already pays for the order. The button then removes the card from the order. */
  activated: boolean;
  /** True while any card is being applied or removed. The button is then disabled, because only one change can run at a
   * time. */
  loading: boolean;
  /** False if the card can't pay for anything in the order. */
  canUse?: boolean;
  onPress: () => void;
};

/** A value card with a button that applies it to an order, or removes it again. */
export function MValueCardItem({ activated, loading, canUse = true, onPress, ...row }: Props) {
  const { t } = useTranslation();
  return (
    <ValueCardRow {...row}>
      <MButton
        accessibilityHint={`${row.title} ${row.balance}`}
        buttonType={activated ? 'cta_1_contained' : 'cta_1_outlined'}
        {...getDisabledProps(loading || !canUse)}
        onPress={onPress}
        title={t(activated ? 'subscription:applied' : 'subscription:apply')}
      />
    </ValueCardRow>
  );
}
