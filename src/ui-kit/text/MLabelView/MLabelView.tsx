import { View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '../MText/MText';

type Props = { title?: string; value?: string };

export function MLabelView({ title, value }: Props) {
  const { gray } = useThemeColors();
  return (
    <View>
      <MText type="secondarySmRegular" color={gray[500]} title={title} />
      <MText type="secondarySmRegular" color={gray[100]} title={value} />
    </View>
  );
}
