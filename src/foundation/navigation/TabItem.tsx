/*
 * Draws one pressable cell of the tab bar: a picture in a circle, the label below it and, for a
 * positive count, a badge on top. `TabBar` passes the state down, and a press goes back up as the
 * tab's name, so the cell doesn't navigate by itself. The picture is the tab's icon, except that
 * the profile tab shows the member's own image from the store when there is one. The component is
 * memoized, so it skips a render of the bar as long as its props stay the same.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { useAppSelector } from '../store/hooks';
import { makeStyles, useThemeColors } from '../store/theme';
import { useTranslation } from '../util/translator';
import type { TabName, tabs } from './tabs';

type Props = Pick<(typeof tabs)[number], 'name' | 'icon' | 'label'> & {
  isFocused: boolean;
  /**
   * With 0, the badge is left out and the spoken label is the plain tab name. With 3, the label
   * ends in "3", because the texts inside the cell are hidden from screen readers.
   */
  badgeCount: number;
  /**
   * Gets the tab's name, so that one function can serve all tabs. Pass the same function on every
   * render, or `memo` has no effect.
   */
  onPress: (name: TabName) => void;
};

export const TabItem = memo(function TabItem({ name, icon, label, isFocused, badgeCount, onPress }: Props) {
  const { t } = useTranslation();
  // Other tabs select `undefined`, so a new profile image re-renders only the profile tab. The
  // optional chaining covers a profile or an image that isn't there yet.
  const profileImageUrl = useAppSelector(({ customer }) =>
    name === 'ProfileStack' ? customer.customerProfile?.profileImage?.imageUrl : undefined,
  );
  const colors = useThemeColors();
  const styles = useStyles();
  // Used in two places: directly if there is no image URL, and as the fallback of the profile
  // image.
  const iconElement = <Icon name={icon} size={21} color={colors.gray[100]} />;
  return (
    <Pressable
      accessibilityLabel={badgeCount > 0 ? `${t(label)} ${badgeCount}` : t(label)}
      accessibilityRole="tab"
      aria-selected={isFocused}
      onPress={() => onPress(name)}
      style={styles.cell}
    >
      {/* Without `pointerEvents`, browsers would lose a press if the profile image replaced the icon during it. */}
      <View pointerEvents="none" testID={name} style={[styles.circle, isFocused && styles.focused]}>
        {profileImageUrl ? (
          <MImage source={profileImageUrl} imageWidth={30} imageHeight={30} borderRadius={15} fallback={iconElement} />
        ) : (
          iconElement
        )}
      </View>
      <LightText accessible={false} type="secondary3XsBold" numberOfLines={1} title={t(label)} />
      {badgeCount > 0 ? (
        <View style={styles.badge}>
          <LightText accessible={false} type="secondary3XsBold" title={String(badgeCount)} />
        </View>
      ) : null}
    </Pressable>
  );
});

/**
 * The sizes depend on each other. The radius of 18 is half of the 36 of the circle, and the image
 * of 30 leaves a ring of (36 - 30) / 2 = 3 in which the focus colour stays visible. The badge
 * starts 8 to the right of the cell's centre while the circle reaches 18, so they overlap by 10.
 * Its minimum width equals its height, so one digit gives a round badge and longer numbers widen
 * it. Being absolute, it doesn't move the label.
 */
const useStyles = makeStyles((colors) => ({
  cell: { alignItems: 'center', flex: 1 },
  circle: {
    alignItems: 'center',
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  focused: { backgroundColor: colors.primary[200] },
  badge: {
    alignItems: 'center',
    backgroundColor: '#B71D35',
    borderColor: colors.black[500],
    borderRadius: 12,
    borderWidth: 2,
    height: 24,
    justifyContent: 'center',
    left: '50%',
    marginLeft: 8,
    minWidth: 24,
    paddingHorizontal: 4,
    position: 'absolute',
    top: -2,
  },
}));
