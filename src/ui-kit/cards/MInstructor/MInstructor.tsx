/*
 * Lists the instructors' names beside their avatars and, if there is more than one, opens a drawer
 * with a row for each. The same `instructors` array feeds the names, the avatars and the drawer's
 * options. The only state is whether the drawer is open: a press on the row sets it, and the
 * drawer receives the setter too.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MBottomDrawer } from '@/ui-kit/choices/MBottomDrawer/MBottomDrawer';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MFieldValue } from '@/ui-kit/text/MFieldValue/MFieldValue';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { type Instructor, InstructorAvatars } from './InstructorAvatars';

type Props = {
  /** The instructor's name for screen readers. */
  name?: string;
  avatarSize?: number;
  /**
   * Instructors without a name are left out of the joined text, because `flatMap` drops the empty
   * array that replaces a missing or empty name. "Ana", undefined and "Ben" give "Ana, Ben",
   * without a stray comma. They still count towards the avatars and the drawer.
   */
  instructors?: Instructor[];
};

/** The names and pictures of a class's instructors. If there are several, a press opens a list of them. */
export function MInstructor({ name = '', avatarSize = 64, instructors = [] }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  // Decides everything about pressing at once: the button role, the enabled state and the "see
  // more" text. With one instructor or none, the row is plain content and the drawer can't be
  // opened from it.
  const hasSeveral = instructors.length > 1;
  const heading = t('groupActivity:instructors');
  return (
    <>
      <TouchableOpacity
        {...a11yButton({ hint: t('accessibility:instructorHint', { name }) })}
        accessibilityRole={hasSeveral ? 'button' : undefined}
        disabled={!hasSeveral}
        onPress={() => setIsDrawerOpen(true)}
        style={styles.row}
        testID={getTestID('instructor_see_more_button')}
      >
        <View style={styles.names}>
          <MFieldTitle text={heading} />
          <MFieldValue
            numberOfLines={2}
            testID={getTestID('instructor_names')}
            text={instructors.flatMap((instructor) => instructor.name || []).join(', ')}
          />
          {hasSeveral ? (
            <MText
              accessible={false}
              type="secondary3XsBold"
              color={primary[100]}
              title={t('groupActivityDetailsPage:seeMore')}
            />
          ) : null}
        </View>
        <InstructorAvatars instructors={instructors} size={avatarSize} />
      </TouchableOpacity>
      <MBottomDrawer
        drawerVisible={isDrawerOpen}
        setDrawerVisible={setIsDrawerOpen}
        heading={heading}
        options={instructors.map(({ id, name, assets }) => ({ id, name, hasImage: true, image: assets?.[0] }))}
        testID={getTestID('instructor_bottom_drawer')}
      />
    </>
  );
}

/**
 * The names take a fixed half of the row, and the avatars fill the rest through their own `flex:
 * 1`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  names: { paddingRight: 10, width: '50%' },
});
