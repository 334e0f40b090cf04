import { ProgressRing } from '@/ui-kit/charts/ProgressRing/ProgressRing';
import { ProfilePicture, type ProfilePictureProps } from '../ProfilePicture/ProfilePicture';

type Props = Omit<ProfilePictureProps, 'imageStyle'> & {
  /** From 0 to 1: how much of the profile is filled in. */
  percentage?: number;
};

export function MAvatar({ percentage = 0, ...picture }: Props) {
  return (
    <ProgressRing percentage={percentage}>
      <ProfilePicture {...picture} />
    </ProgressRing>
  );
}
