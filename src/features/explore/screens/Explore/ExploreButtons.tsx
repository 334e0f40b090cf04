import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MCartIcon } from '@/ui-kit/pictures/MCartIcon/MCartIcon';
import { CountBadge } from '@/ui-kit/text/CountBadge/CountBadge';
import { getTestID } from '@/ui-kit/util/a11y';
import { ROUND_BUTTON_SIZE, RoundButton } from '../../components/RoundButton/RoundButton';

const CART_FROM_RIGHT = 30;
const SPACE_BETWEEN = 24;

export function CartButton({ itemCount, onPress }: { itemCount: number; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <RoundButton
      label={[t('subscription:yourCart'), itemCount || ''].join(' ').trim()}
      hint={t('accessibility:cartButtonHint')}
      isFilled={itemCount > 0}
      right={CART_FROM_RIGHT}
      onPress={onPress}
      testID={getTestID('cart_button')}
    >
      <MCartIcon cartItemCount={itemCount} />
    </RoundButton>
  );
}

/** Leads to the choice of the facilities whose offers the page shows. */
export function FacilitiesButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  return (
    <RoundButton
      label={[t('preferredFacility:preferredFacilities'), count || ''].join(' ').trim()}
      hint={t('accessibility:showLocalGlobalFeatureHint')}
      isFilled
      right={CART_FROM_RIGHT + ROUND_BUTTON_SIZE + SPACE_BETWEEN}
      onPress={onPress}
    >
      <View>
        <Icon name="map-pin" size={20} color={gray[100]} />
        <CountBadge count={count} />
      </View>
    </RoundButton>
  );
}
