import { type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyles } from '@/foundation/store/theme';
import { windowAtStart } from '@/ui-kit/util/screen';
import { ProfilePicture, type ProfilePictureProps } from '../ProfilePicture/ProfilePicture';

type Props = ProfilePictureProps & { containerStyle?: StyleProp<ViewStyle> };

const DIAMETER = 0.2 * windowAtStart.width;

export function MAvatarProfile({ containerStyle, ...picture }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.circle, !picture.showCustomerImage && styles.plain, containerStyle]}>
      <ProfilePicture {...picture} />
    </View>
  );
}

const useStyles = makeStyles(({ gray }) => ({
  circle: {
    alignItems: 'center',
    borderColor: gray[100],
    borderRadius: DIAMETER,
    borderWidth: 1,
    height: DIAMETER,
    justifyContent: 'center',
    overflow: 'hidden',
    width: DIAMETER,
  },
  plain: { backgroundColor: gray[100] },
}));
