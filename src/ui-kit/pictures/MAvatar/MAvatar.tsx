import type { ImageResizeMode } from 'react-native';
import { Avatar } from '../Avatar/Avatar';
import { PROFILE_PLACEHOLDER } from '../MImage/placeholders';

export type MemberAvatarProps = {
  name?: string | null;
  /** If false, an icon is shown instead of the member's image. */
  showCustomerImage?: boolean;
  imageUri?: string | null;
  resizeMode?: ImageResizeMode;
};
type Props = MemberAvatarProps & {
  /** From 0 to 1: the filled part of the ring. */
  percentage?: number;
};

/** The member's picture on their own pages, in a ring that shows how much of the profile is filled in. */
export function MAvatar({ name, showCustomerImage = false, imageUri, resizeMode = 'contain', percentage = 0 }: Props) {
  return (
    <Avatar
      name={name}
      letterType="secondary2XlExtraBold"
      isAnonymous={!showCustomerImage}
      source={imageUri || PROFILE_PLACEHOLDER}
      resizeMode={resizeMode}
      percentage={percentage}
    />
  );
}
