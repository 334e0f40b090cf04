import { StyleSheet, View } from 'react-native';
import type { BookingResource } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { RoundPicture } from '@/ui-kit/pictures/Avatar/Avatar';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getPictureColor } from '@/ui-kit/util/getAvatarColor';

export type Instructor = Partial<Pick<BookingResource, 'id' | 'name' | 'assets'>>;
type Props = { instructors: Instructor[]; size: number };

/** More than three would not fit: two of them show, and how many more there are. */
const MOST_AVATARS = 3;

export function InstructorAvatars({ instructors, size }: Props) {
  const colors = useThemeColors();
  const shown = instructors.length > MOST_AVATARS ? instructors.slice(0, 2) : instructors;
  const others = instructors.length - shown.length;
  return (
    <View style={styles.avatars} testID={getTestID('instructor_list')}>
      {shown.map(({ id, name, assets }, index) => (
        <View
          key={id ?? name}
          style={[styles.avatar, { zIndex: MOST_AVATARS - index }]}
          testID={getTestID('instructor_list_item')}
        >
          <RoundPicture
            name={name}
            image={assets?.[0]}
            color={getPictureColor(index, colors)}
            size={size}
            letterType="secondaryXlExtraBold"
          />
        </View>
      ))}
      {others > 0 ? (
        <View style={styles.avatar}>
          <Disc size={size} color={colors.primary[300]}>
            <LightText accessible={false} type="secondaryLgBold" title={`+${others}`} />
          </Disc>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  avatars: { alignItems: 'flex-start', flex: 1, flexDirection: 'row', justifyContent: 'center', paddingRight: 10 },
  /** Each lies half under the one before it. */
  avatar: { marginLeft: -5, marginRight: -15 },
});
