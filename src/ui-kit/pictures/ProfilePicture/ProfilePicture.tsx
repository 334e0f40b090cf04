/*
 * Shows the member's image, the placeholder if `imageUri` is empty or missing, or a user icon if
 * images are turned off.
 */
import type { ImageResizeMode, ImageStyle, StyleProp } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { Feather } from '@/ui-kit/pictures/Feather/Feather';
import { MImage } from '../MImage/MImage';
import { PROFILE_PLACEHOLDER } from '../MImage/placeholders';

export type ProfilePictureProps = {
  /** Off: an icon stands for every member. */
  showCustomerImage?: boolean;
  imageUri?: string | null;
  resizeMode?: ImageResizeMode;
  /**
   * Can override `resizeMode`, because it is applied later. It has no effect on the icon, whose
   * size is fixed.
   */
  imageStyle?: StyleProp<ImageStyle>;
};

export function ProfilePicture({
  showCustomerImage = false,
  imageUri,
  resizeMode = 'contain',
  imageStyle,
}: ProfilePictureProps) {
  const { primary } = useThemeColors();
  return showCustomerImage ? (
    <MImage source={imageUri || PROFILE_PLACEHOLDER} style={[{ resizeMode }, imageStyle]} />
  ) : (
    <Feather name="user" size={50} color={primary[200]} />
  );
}
