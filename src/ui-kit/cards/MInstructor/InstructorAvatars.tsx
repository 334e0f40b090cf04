/*
 * Draws a centred row of overlapping avatars, with a disc for those that don't fit. The list is
 * first cut to the visible part, and the number on the disc is whatever the cut left out, so the
 * two can't disagree. It holds no state.
 */
import { StyleSheet, View } from 'react-native';
import type { BookingResource } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { Avatar } from '@/ui-kit/pictures/Avatar/Avatar';
import { Disc } from '@/ui-kit/pictures/Disc/Disc';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getAvatarColor } from '@/ui-kit/util/getAvatarColor';

/**
 * Each field may be missing. The avatars use `id` as their key and fall back to `name`, so
 * instructors without an id need distinct names.
 */
export type Instructor = Partial<Pick<BookingResource, 'id' | 'name' | 'assets'>>;
type Props = { instructors: Instructor[]; size: number };

/**
 * Also the base of the stacking order: the avatars get a `zIndex` of 3, 2 and 1, so each lies
 * above the one to its right.
 */
const MAX_AVATARS = 3;

/** Shows the instructors' pictures, which overlap. More than three instructors are shown as two pictures and the number
 * of the others, such as "+2". */
export function InstructorAvatars({ instructors, size }: Props) {
  const colors = useThemeColors();
  // Three instructors are all shown, but four become two avatars and "+2". The disc takes the
  // third place, so the row never has more than three circles and "+1" can't occur.
  const visibleInstructors = instructors.length > MAX_AVATARS ? instructors.slice(0, 2) : instructors;
  const hiddenCount = instructors.length - visibleInstructors.length;
  return (
    <View style={styles.avatars} testID={getTestID('instructor_list')}>
      {visibleInstructors.map(({ id, name, assets }, index) => (
        <View
          key={id ?? name}
          style={[styles.avatar, { zIndex: MAX_AVATARS - index }]}
          testID={getTestID('instructor_list_item')}
        >
          <Avatar
            name={name}
            image={assets?.[0]}
            color={getAvatarColor(index, colors)}
            size={size}
            letterType="secondaryXlExtraBold"
          />
        </View>
      ))}
      {hiddenCount > 0 ? (
        <View style={styles.avatar}>
          <Disc size={size} color={colors.primary[300]}>
            <LightText accessible={false} type="secondaryLgBold" title={`+${hiddenCount}`} />
          </Disc>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Neighbours overlap by 20 points: 15 from the right margin of the one and 5 from the left margin
 * of the next. The row's right padding offsets part of the last margin.
 */
const styles = StyleSheet.create({
  avatars: { alignItems: 'flex-start', flex: 1, flexDirection: 'row', justifyContent: 'center', paddingRight: 10 },
  /** The negative margins let each avatar overlap the next one. */
  avatar: { marginLeft: -5, marginRight: -15 },
});
