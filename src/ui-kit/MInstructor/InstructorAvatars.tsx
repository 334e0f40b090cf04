/*
 * Shows instructors as overlapping circles, each with a picture or an initial. The list is first
 * cut to what fits, and a last circle counts the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { BookingResource } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { MImage } from '../MImage/MImage';
import { MText } from '../MText/MText';
import { getTestID } from '../util/a11y';
import { getPictureColor } from '../util/getPictureColor';

/**
 * Every field may be missing: the name replaces a missing id as key, an initial replaces a missing
 * picture, and "I" a missing name.
 */
export type Instructor = Partial<Pick<BookingResource, 'id' | 'name' | 'assets'>>;
type Props = { instructors: Instructor[]; size: number };

/** More than three would not fit: two of them show, and how many more there are. */
const MOST_AVATARS = 3;

export function InstructorAvatars({ instructors, size }: Props) {
  const colors = useThemeColors();
  // Three instructors all show. Five become two circles and "+3", so the smallest count ever shown
  // is "+2".
  const shown = instructors.length > MOST_AVATARS ? instructors.slice(0, 2) : instructors;
  const others = instructors.length - shown.length;
  // Half the size as radius makes a circle. The zIndex falls from 3 with the index, so earlier
  // circles lie over later ones.
  const circle = [styles.circle, { borderRadius: size / 2, height: size, width: size }];
  return (
    <View style={styles.avatars} testID={getTestID('instructor_list')}>
      {shown.map(({ id, name, assets }, index) => (
        <View
          key={id ?? name}
          style={[circle, { backgroundColor: getPictureColor(index, colors), zIndex: MOST_AVATARS - index }]}
          testID={getTestID('instructor_list_item')}
        >
          {assets?.[0] ? (
            <MImage imageAsset={assets[0]} imageHeight={size} imageWidth={size} borderRadius={size / 2} />
          ) : (
            <MText
              accessible={false}
              type="secondaryXlExtraBold"
              color={colors.gray[100]}
              title={(name || 'I').charAt(0).toUpperCase()}
            />
          )}
        </View>
      ))}
      {others > 0 ? (
        <View style={[circle, { backgroundColor: colors.primary[300] }]}>
          <MText accessible={false} type="secondaryLgBold" color={colors.gray[100]} title={`+${others}`} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The margins make neighbours overlap by 20. They also push the circles 5 right of centre, which
 * the row's paddingRight of 10 makes up for.
 */
const styles = StyleSheet.create({
  avatars: { alignItems: 'flex-start', flex: 1, flexDirection: 'row', justifyContent: 'center', paddingRight: 10 },
  circle: { alignItems: 'center', justifyContent: 'center', marginLeft: -5, marginRight: -15 },
});
