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

const CART_FROM_RIGHT = 30;
const SPACE_BETWEEN = 24;

export function CartButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const itemCount = useAppSelector((state) => new VyrOrder(state.orders.cartDetails).getItemCountForCart());
  const [isEmptyCartOpen, setIsEmptyCartOpen] = useState(false);
  if (isEmptyCartOpen && itemCount > 0) setIsEmptyCartOpen(false); // it was still on its way
  return (
    <>
      <RoundButton
        label={[t('subscription:yourCart'), itemCount || ''].join(' ').trim()}
        hint={t('accessibility:cartButtonHint')}
        isFilled={itemCount > 0}
        right={CART_FROM_RIGHT}
        onPress={() => (itemCount > 0 ? navigate('Cart') : setIsEmptyCartOpen(true))}
        testID={getTestID('cart_button')}
      >
        <MCartIcon cartItemCount={itemCount} />
      </RoundButton>
      <MEmptyCartModal isOpenModal={isEmptyCartOpen} onCancel={() => setIsEmptyCartOpen(false)} />
    </>
  );
}

/** Leads to the choice of the facilities whose offers the page shows. */
export function FacilitiesButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const count = useAppSelector((state) => state.app.preferredBusinessUnits?.length ?? 0);
  const { gray } = useThemeColors();
  return (
    <RoundButton
      label={[t('preferredFacility:preferredFacilities'), count || ''].join(' ').trim()}
      hint={t('accessibility:showLocalGlobalFeatureHint')}
      isFilled
      right={CART_FROM_RIGHT + ROUND_BUTTON_SIZE + SPACE_BETWEEN}
      onPress={() => navigate('PreferredFacilities', { navigateFrom: 'schedule', title: '' })}
    >
      <View>
        <Icon name="map-pin" size={20} color={gray[100]} />
        <CountBadge count={count} />
      </View>
    </RoundButton>
  );
}
