/*
 * Provides the two round buttons that float over Explore, one for the cart and one for the
 * preferred facilities. Both read a count from the store, show it on the icon and add it to the
 * accessibility label. They share the position constants, which keep them side by side.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppNavigation } from '@/foundation/navigation/useAppNavigation';
import { useAppSelector } from '@/foundation/store/hooks';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MEmptyCartModal } from '@/ui-kit/dialogs/MEmptyCartModal/MEmptyCartModal';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MCartIcon } from '@/ui-kit/pictures/MCartIcon/MCartIcon';
import { CountBadge } from '@/ui-kit/text/CountBadge/CountBadge';
import { getTestID } from '@/ui-kit/util/a11y';
import { ROUND_BUTTON_SIZE, RoundButton } from '../../components/RoundButton/RoundButton';

/**
 * Distance from the right edge. The facilities button is placed relative to it, so changing this
 * value moves both buttons.
 */
const CART_BUTTON_RIGHT = 30;
const SPACE_BETWEEN_BUTTONS = 24;

/** Opens the cart, or a dialog if the cart is empty. */
export function CartButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The order object is rebuilt whenever the selector runs, but the selector returns just the
  // number, so the button re-renders when the count changes and not for other changes to the cart.
  const itemCount = useAppSelector((state) => new VyrOrder(state.orders.cartDetails).getItemCountForCart());
  const [isEmptyCartDialogOpen, setIsEmptyCartDialogOpen] = useState(false);
  // Closes the dialog if the cart was still loading when the button was pressed.
  if (isEmptyCartDialogOpen && itemCount > 0) setIsEmptyCartDialogOpen(false);
  // In the label, a count of 0 becomes '' and `trim` removes the space left by `join`. A count of
  // 3 gives the translated text followed by " 3".
  return (
    <>
      <RoundButton
        label={[t('subscription:yourCart'), itemCount || ''].join(' ').trim()}
        hint={t('accessibility:cartButtonHint')}
        isFilled={itemCount > 0}
        right={CART_BUTTON_RIGHT}
        onPress={() => (itemCount > 0 ? navigate('Cart') : setIsEmptyCartDialogOpen(true))}
        testID={getTestID('cart_button')}
      >
        <MCartIcon cartItemCount={itemCount} />
      </RoundButton>
      <MEmptyCartModal isOpenModal={isEmptyCartDialogOpen} onCancel={() => setIsEmptyCartDialogOpen(false)} />
    </>
  );
}

/** Opens the page on which the member chooses the facilities whose offers Explore shows. */
export function FacilitiesButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // No stored choice counts as 0, which leaves the number out of the label.
  const facilityCount = useAppSelector((state) => state.app.preferredBusinessUnits?.length ?? 0);
  const { gray } = useThemeColors();
  // The offset adds up the cart button's margin, its width and the gap. If the button size were
  // 50, this would be 30 + 50 + 24 = 104.
  return (
    <RoundButton
      label={[t('preferredFacility:preferredFacilities'), facilityCount || ''].join(' ').trim()}
      hint={t('accessibility:showLocalGlobalFeatureHint')}
      isFilled
      right={CART_BUTTON_RIGHT + ROUND_BUTTON_SIZE + SPACE_BETWEEN_BUTTONS}
      // With "schedule", the page returns to Explore after saving.
      onPress={() => navigate('PreferredFacilities', { navigateFrom: 'schedule', title: '' })}
    >
      <View>
        <Icon name="map-pin" size={20} color={gray[100]} />
        <CountBadge count={facilityCount} />
      </View>
    </RoundButton>
  );
}
