import { useTranslation } from '@/foundation/util/translator';
import { disabledWhile } from '@/ui-kit/buttons/MButton/getDisabledProps';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ValueCardRow, type ValueCardRowProps } from '../ValueCardRow/ValueCardRow';

type Props = ValueCardRowProps & {
  /** It pays for the order already: the button takes it off again. */
  activated: boolean;
  /** One change at a time, whichever card it concerns. */
  loading: boolean;
  canUse?: boolean;
  onPress: () => void;
};

/** A value card that can be applied to an order. */
export function MValueCardItem({ activated, loading, canUse = true, onPress, ...row }: Props) {
  const { t } = useTranslation();
  return (
    <ValueCardRow {...row}>
      <MButton
        accessibilityHint={`${row.title} ${row.balance}`}
        buttonType={activated ? 'cta_1_contained' : 'cta_1_outlined'}
        {...disabledWhile(loading || !canUse)}
        onPress={onPress}
        title={t(activated ? 'subscription:applied' : 'subscription:apply')}
      />
    </ValueCardRow>
  );
}
