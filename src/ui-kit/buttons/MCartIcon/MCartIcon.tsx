/*
 * Draws a shopping cart icon in a theme colour with a `CountBadge` after it, which gets the item
 * count unchanged, even when it is zero.
 */
import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Feather } from '@/ui-kit/pictures/Feather/Feather';
import { CountBadge } from '@/ui-kit/text/CountBadge/CountBadge';

export function MCartIcon({ cartItemCount }: { cartItemCount: number }) {
  const { gray } = useThemeColors();
  return (
    <View>
      <Feather name="shopping-cart" size={20} color={gray[100]} />
      <CountBadge count={cartItemCount} />
    </View>
  );
}
