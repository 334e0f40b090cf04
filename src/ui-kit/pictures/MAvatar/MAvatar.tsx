import type { ImageResizeMode } from 'react-native';
import { RoundPicture } from '../Avatar/Avatar';
import { PROFILE_PLACEHOLDER } from '../MImage/placeholders';

export type AvatarProps = {
  name?: string | null;
  /** Off: an icon stands for every member. */
  showCustomerImage?: boolean;
  imageUri?: string | null;
  resizeMode?: ImageResizeMode;
};
type Props = AvatarProps & {
  /** From 0 to 1: how much of the profile is filled in. */
  percentage?: number;
};

export function MAvatar({ name, showCustomerImage = false, imageUri, resizeMode = 'contain', percentage = 0 }: Props) {
  return (
    <RoundPicture
      name={name}
      letterType="secondary2XlExtraBold"
      isAnonymous={!showCustomerImage}
      source={imageUri || PROFILE_PLACEHOLDER}
      resizeMode={resizeMode}
      percentage={percentage}
    />
  );
}
