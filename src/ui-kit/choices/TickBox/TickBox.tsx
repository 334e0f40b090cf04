import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';

/** How much larger the box is than the tick. */
const FRAME = 4;

type Props = { isTicked: boolean; size?: number; fill?: string };

/** Only the box of a checkbox, with or without a tick. It doesn't react to presses. */
export function TickBox({ isTicked, size = 14, fill }: Props) {
  const colors = useThemeColors();
  const backgroundColor = fill ?? (isTicked ? colors.primary[100] : colors.gray[100]);
  return (
    <View
      style={{
        alignItems: 'center',
        backgroundColor,
        borderRadius: 4,
        height: size + FRAME,
        justifyContent: 'center',
        width: size + FRAME,
      }}
    >
      {isTicked ? <Icon name="check" size={size} color={colors.gray[100]} /> : null}
    </View>
  );
}
