/*
 * Shows a shopping cart with a badge, which receives the count unchanged, even if it is zero.
 */
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { CountBadge } from '@/ui-kit/text/CountBadge/CountBadge';

export function MCartIcon({ cartItemCount }: { cartItemCount: number }) {
  const { gray } = useThemeColors();
  return (
    <View>
      <Icon name="shopping-cart" size={20} color={gray[100]} />
      <CountBadge count={cartItemCount} />
    </View>
  );
}
