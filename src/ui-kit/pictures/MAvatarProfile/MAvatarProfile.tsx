/*
 * Wraps `Avatar` with a thin border and a size that depends on the screen: a fifth of the initial
 * window width, so 78 for a width of 390. An empty `imageUri` counts as missing and gives the
 * placeholder.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { initialWindowSize } from '@/ui-kit/util/screen';
import { Avatar } from '../Avatar/Avatar';
import type { MemberAvatarProps } from '../MAvatar/MAvatar';
import { PROFILE_PLACEHOLDER } from '../MImage/placeholders';

/**
 * `containerStyle` is applied after the border, so it can replace the border's colour and width.
 */
type Props = MemberAvatarProps & { containerStyle?: StyleProp<ViewStyle> };

/** The member's picture on the page for editing the profile. */
export function MAvatarProfile({
  name,
  showCustomerImage = false,
  imageUri,
  resizeMode = 'contain',
  containerStyle,
}: Props) {
  const { accent, gray } = useThemeColors();
  return (
    <Avatar
      name={name}
      letterType="secondary2XlExtraBold"
      isAnonymous={!showCustomerImage}
      source={imageUri || PROFILE_PLACEHOLDER}
      resizeMode={resizeMode}
      color={showCustomerImage ? accent[200] : gray[100]}
      size={0.2 * initialWindowSize.width}
      style={[{ borderColor: gray[100], borderWidth: 1 }, containerStyle]}
    />
  );
}
