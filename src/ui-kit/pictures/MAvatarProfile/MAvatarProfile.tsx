import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { windowAtStart } from '@/ui-kit/util/screen';
import { RoundPicture } from '../Avatar/Avatar';
import type { AvatarProps } from '../MAvatar/MAvatar';
import { PROFILE_PLACEHOLDER } from '../MImage/placeholders';

type Props = AvatarProps & { containerStyle?: StyleProp<ViewStyle> };

export function MAvatarProfile({
  name,
  showCustomerImage = false,
  imageUri,
  resizeMode = 'contain',
  containerStyle,
}: Props) {
  const { accent, gray } = useThemeColors();
  return (
    <RoundPicture
      name={name}
      letterType="secondary2XlExtraBold"
      isAnonymous={!showCustomerImage}
      source={imageUri || PROFILE_PLACEHOLDER}
      resizeMode={resizeMode}
      color={showCustomerImage ? accent[200] : gray[100]}
      size={0.2 * windowAtStart.width}
      style={[{ borderColor: gray[100], borderWidth: 1 }, containerStyle]}
    />
  );
}
