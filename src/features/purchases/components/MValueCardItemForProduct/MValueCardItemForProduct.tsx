import { ButtonStates } from '@/foundation/config/enums';
import type { CustomerValueCard, ValueCardReservation } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ValueCardRow, type ValueCardRowProps } from '../ValueCardRow/ValueCardRow';

type Props = Omit<ValueCardRowProps, 'balance' | 'validUntil'> & {
  giftCard: CustomerValueCard;
  giftCardBalance: string;
  validUntil: string;
  /** A card that is reserved here is a selected one. */
  reservationsForOrder: ValueCardReservation[];
  forceSelect?: boolean;
  activateValueCard: (card: CustomerValueCard) => void;
  deactivateValueCard: (card: CustomerValueCard) => void;
  isActivateLoading: boolean;
  isDeactivateLoading: boolean;
  /** The only card cannot be put back. */
  selectedDisabled?: boolean;
  /** Dims the button, and nothing else. */
  loading: boolean;
};

/** A value card that can be chosen to pay for one class. */
export function MValueCardItemForProduct({
  giftCard,
  giftCardBalance,
  reservationsForOrder,
  forceSelect = false,
  activateValueCard,
  deactivateValueCard,
  isActivateLoading,
  isDeactivateLoading,
  selectedDisabled = false,
  loading,
  ...row
}: Props) {
  const { t } = useTranslation();
  const isSelected = forceSelect || reservationsForOrder.some(({ valueCard }) => valueCard.id === giftCard.id);
  const press = isSelected ? deactivateValueCard : activateValueCard;
  const isBlocked = isSelected ? isDeactivateLoading || selectedDisabled : isActivateLoading;
  return (
    <ValueCardRow {...row} balance={giftCardBalance}>
      <MButton
        accessibilityHint={`${row.title} ${giftCardBalance}`}
        buttonType={isSelected ? 'cta_1_contained' : 'cta_1_outlined'}
        onPress={() => !isBlocked && press(giftCard)}
        state={loading ? ButtonStates.disabled : ButtonStates.enabled}
        title={t(isSelected ? 'profilePage:selected' : 'profilePage:select')}
      />
    </ValueCardRow>
  );
}
