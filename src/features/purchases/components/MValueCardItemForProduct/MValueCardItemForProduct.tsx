import { ButtonStates } from '@/foundation/config/enums';
import type { CustomerValueCard, ValueCardReservation } from '@/foundation/models/records';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { ValueCardRow, type ValueCardRowProps } from '../ValueCardRow/ValueCardRow';

type Props = Omit<ValueCardRowProps, 'balance' | 'validUntil'> & {
  giftCard: CustomerValueCard;
  giftCardBalance: string;
  validUntil: string;
  /** The card is shown as selected if it has a reservation in this list. */
  reservationsForOrder: ValueCardReservation[];
  /** Shows the card as selected even without a reservation. */
  forceSelect?: boolean;
  activateValueCard: (card: CustomerValueCard) => void;
  deactivateValueCard: (card: CustomerValueCard) => void;
  isActivateLoading: boolean;
  isDeactivateLoading: boolean;
  /** True if the member can't deselect the card, for example because they have no other. */
  selectedDisabled?: boolean;
  /** True if the button is dimmed. It still reacts to presses. */
  loading: boolean;
};

/** A value card that can pay for a class, with a button that selects or deselects it. */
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
  const toggleCard = isSelected ? deactivateValueCard : activateValueCard;
  const isToggleDisabled = isSelected ? isDeactivateLoading || selectedDisabled : isActivateLoading;
  return (
    <ValueCardRow {...row} balance={giftCardBalance}>
      <MButton
        accessibilityHint={`${row.title} ${giftCardBalance}`}
        buttonType={isSelected ? 'cta_1_contained' : 'cta_1_outlined'}
        onPress={() => !isToggleDisabled && toggleCard(giftCard)}
        state={loading ? ButtonStates.disabled : ButtonStates.enabled}
        title={t(isSelected ? 'profilePage:selected' : 'profilePage:select')}
      />
    </ValueCardRow>
  );
}
